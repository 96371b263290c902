/*
 * Searches members and editorial posts by keyword within the market of the call and shapes the
 * hits for its viewer. Both sides are folded, and a text matches when each part of the keyword
 * occurs somewhere in it, in whatever order and also inside a longer word.
 */
import type { Call } from '../../kit/call';
import { fold } from '../catalog/slug';
import { members } from '../members';
import { editorials } from './editorials';
import { listedUser, nameOf } from './people';
import { presentPost } from './posts';

const hasEveryWord = (text: string, keyword: string) =>
  fold(keyword)
    .split(/\s+/)
    .every((word) => fold(text).includes(word));

export const findUsers = (keyword: string, call: Call) =>
  members
    .where((member) => member.market === call.market && !member.is_deleted && member.user_name)
    .filter((member) => hasEveryWord(`${nameOf(member)} ${member.user_name}`, keyword))
    .map((member) => listedUser(member, call.viewer));

export const findStories = (kind: 'article' | 'video', keyword: string, call: Call) =>
  editorials
    .where((post) => post.market === call.market && post.object_type === kind)
    .filter((post) => hasEveryWord(`${post[kind]?.post_title} ${post.category?.name}`, keyword))
    .map((post) => presentPost(post, call));
