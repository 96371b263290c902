import { API_GET_MESSAGE_TEMPLATES } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { ApiResponse } from '@/types/api';
import type { EGiftMessageTemplate } from '@/types/egift';
import { isVietnam } from '@/utils/session';

const IN_USE = {
  is_active_in_tavrine: 'true',
  $or: [{ is_deleted: false }, { is_deleted: { $exists: false } }],
};

export const egiftTemplateService = {
  getMessageTemplates: () =>
    client.get<ApiResponse<EGiftMessageTemplate[]>>(API_GET_MESSAGE_TEMPLATES, {
      params: { sort: 'position -created_at', filter: JSON.stringify(IN_USE) },
      headers: isVietnam() ? { 'VEL-PLATFORM': 'tavrine-web-vn-desktop' } : {},
    }),
};
