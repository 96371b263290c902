import type { Author, ExpertUser } from '@/types/communityUser';
import { hasBlocked } from '../blocks';
import { relationOf } from '../follows';
import { type Member, memberById } from '../members';

export const nameOf = ({ first_name, last_name }: Member) => `${first_name} ${last_name}`.trim();

/** The member's beauty tags from the groups whose code has this word in it. */
export const beautyTagsOf = ({ beauty = [] }: Member, word: RegExp) =>
  beauty.filter(({ name }) => word.test(name)).flatMap(({ subtags = [] }) => subtags);

export function author(member: Member): Author {
  const { _id: id, user_name, image, user_level, is_expert_reviewer, expert_role } = member;
  const skin_types = beautyTagsOf(member, /^(jenis|kondisi)-kulit$/).map(({ _id, name }) => ({ _id, name }));
  return {
    id,
    name: nameOf(member),
    user_name,
    image,
    user_level,
    is_expert_reviewer,
    expert_role,
    skin_types,
  };
}

/** Members are marked as deleted and never removed, so the writer of a record is always there. */
export function writer(memberId: string) {
  const member = memberById(memberId);
  if (!member) throw new Error(`There is no member ${memberId}`);
  return member;
}

export const listedUser = (member: Member, viewer: Member | undefined): ExpertUser => ({
  ...author(member),
  _id: member._id,
  first_name: member.first_name,
  last_name: member.last_name,
  meet_your_expert_banner: member.meet_your_expert_banner,
  has_relation: relationOf(viewer, member),
  is_blocked: hasBlocked(viewer?._id, member._id),
});
