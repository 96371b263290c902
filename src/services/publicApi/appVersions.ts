import { API_KIVO_PUBLIC } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { ApiResponse, ListQuery } from '@/types/api';
import type { AppVersion } from '@/types/appVersion';
import { path } from '@/utils/address';

export const appVersions = {
  getAppRequiredVersion: (query: ListQuery, platform: string) =>
    client.get<ApiResponse<AppVersion[]>>(path`${API_KIVO_PUBLIC}/app-versions/${platform}`, {
      params: query,
    }),
};
