import type { PermissionStatus } from '@/types/device';
import { type PreviewPermission, previewBridge, recordSent } from './previewBridge';

export const previewStatus = (permission: PreviewPermission): PermissionStatus =>
  previewBridge.answers.permissions?.[permission] ?? 'granted';

export const previewAllows = (permission: PreviewPermission) =>
  ['granted', 'limited'].includes(previewStatus(permission));

export function previewPrompt(permission: PreviewPermission) {
  if (previewStatus(permission) === 'denied') {
    const { answers } = previewBridge;
    recordSent('permissionPrompt', permission);
    answers.permissions = { ...answers.permissions, [permission]: answers.permissionPrompt ?? 'granted' };
  }
  return previewStatus(permission);
}
