import { envConfig } from '@/config/envConfig';
import { isVietnam } from './session';

/** The session's market has the campaign-built home. */
export const isHomeRevampOn = () =>
  isVietnam() ? envConfig.ENABLE_HOMEPAGE_REVAMP_VN : envConfig.ENABLE_HOMEPAGE_REVAMP_ID;
