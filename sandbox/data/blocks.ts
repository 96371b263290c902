import { table } from '../kit/state';

export const blocks = table<{ memberId: string; blockedId: string }>();

export const hasBlocked = (memberId: string | undefined, blockedId: string) =>
  blocks.rows.some((block) => block.memberId === memberId && block.blockedId === blockedId);
