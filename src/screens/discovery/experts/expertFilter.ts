import type { Filter } from '@/types/api';
import { literalPattern } from '@/utils/text';

export const ALL_ROLES = 'all';

export function expertFilter(role: string, keyword: string): Filter | undefined {
  if (role === ALL_ROLES && !keyword) return undefined;
  const pattern = { $regex: literalPattern(keyword.toLowerCase()), $options: 'i' };
  return {
    ...(role !== ALL_ROLES && { expert_role: role }),
    ...(keyword !== '' && { $or: [{ name: pattern }, { user_name: pattern }] }),
  };
}
