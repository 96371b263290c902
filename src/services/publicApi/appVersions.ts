import { API_KIVO_PUBLIC } from '@/config/endpoints';
import { read } from '@/services/http/read';
import type { ListQuery } from '@/types/api';
import type { AppVersion } from '@/types/appVersion';
import { path } from '@/utils/address';

export const appVersions = {
  getAppRequiredVersion: (query: ListQuery, platform: string) =>
    read<AppVersion[]>(path`${API_KIVO_PUBLIC}/app-versions/${platform}`, query),
};
