/*
 * Works out who likes a post or comment without storing likes for seeded records. `likersOf` rolls
 * a crowd from the subject's id until someone toggles a like; from then on the list saved in
 * `toggled` replaces the roll. The counts, the toggle and the response fields all go through it,
 * so they agree.
 */
import type { PostLike } from '@/types/newsfeed';
import { hash, idOf } from '../../kit/random';
import { state } from '../../kit/state';
import type { Market } from '../accounts';
import { community, type Member } from '../members';
import { author } from './people';

/** A post or a comment. */
export interface Subject {
  _id: string;
  market: Market;
  created_at: string;
}

// Seeded records are at least an hour old; what a request has just created starts without likes or comments.
const STARTED = new Date(Date.now() - 60_000).toISOString();

/**
 * Compares text, which follows time only while both sides are ISO strings in UTC.
 */
export const isSeeded = ({ created_at }: Subject) => created_at < STARTED;

const MOST_LIKES = 32;

const crowds = state(() => ({ id: community('id'), vn: community('vn') }));
const toggled = state(() => new Map<string, Member[]>());

/** The latest liker first. */
export function likersOf(subject: Subject): Member[] {
  // An empty saved list is still truthy, so a subject whose last like was withdrawn does not fall
  // back to the rolled crowd.
  const changed = toggled.value.get(subject._id);
  if (changed || !isSeeded(subject)) return changed ?? [];

  const crowd = crowds.value[subject.market];
  // Squaring favours small counts: a remainder of 50 gives 32 × 0.25 = 8 likes, and only 100 gives
  // the full 32.
  const count = Math.round(MOST_LIKES * ((hash(`likes ${subject._id}`) % 101) / 100) ** 2);
  // Leaves room for 32 members after the start, so the slice is never cut short. The community
  // must have more than 32 members.
  const first = hash(subject._id) % (crowd.length - MOST_LIKES);
  return crowd.slice(first, first + count);
}

export const likeCount = (subject: Subject) => likersOf(subject).length;

/** Returns whether the member likes the subject afterwards. */
export function toggleLike(subject: Subject, member: Member) {
  const likers = likersOf(subject);
  // Members are compared by identity, so pass the stored object and not a copy.
  const isLiked = !likers.includes(member);
  toggled.value.set(subject._id, isLiked ? [member, ...likers] : likers.filter((liker) => liker !== member));
  return isLiked;
}

export const likeOf = (subject: Subject, member: Member) =>
  ({
    _id: idOf(`like ${subject._id} ${member._id}`),
    emoticon: 'thumb',
    user: author(member),
    newsfeed_id: subject._id,
  }) satisfies PostLike;

export function likeState(subject: Subject, viewer: Member | undefined) {
  const likers = likersOf(subject);
  return {
    total_likes: likers.length,
    has_liked: viewer !== undefined && likers.includes(viewer),
    likes: likers.slice(0, 3).map((member) => likeOf(subject, member)),
  };
}
