import type { UtmData, UtmValues } from '@/types/analytics';
import type { LinkParams } from '@/types/trackers';
import { textAt } from '@/utils/records';
import { getAsyncStorageData, removeAsyncStorageData, storeAsyncStorageData } from '@/utils/storageHelpers';
import { makeTopic } from '../core/topic';

const UTM_KEY = 'UTM_DATA';
const DAY_MS = 86_400_000;
const NO_CAMPAIGN: UtmValues = { utm_source: '-', utm_medium: '-', utm_campaign: '-' };

const createExpiredDate = (suffix: string) => new Date(Date.now() + (suffix === 'google' ? 30 : 7) * DAY_MS);

const suffixOf = ({ utm_campaign, utm_source }: UtmValues) =>
  utm_campaign ? utm_campaign.slice(utm_campaign.lastIndexOf('_') + 1).toLowerCase() : utm_source;

/** Nothing when the link lacks the value or it is not valid percent-encoding. */
function linkValue(link: string, name: keyof UtmValues) {
  const value = new RegExp(`${name}=([^&]*)`).exec(link)?.[1];
  try {
    return value && decodeURIComponent(value);
  } catch {
    return undefined;
  }
}

/** The campaign that brought the user, remembered across restarts until it expires. */
export class Attribution {
  /** The campaign captured last in this run. */
  utm: UtmData | null = null;

  constructor() {
    makeTopic(this);
  }

  async getUtmFromUrlNonBranch(link: string) {
    // A blank that is still encoded here was encoded twice.
    const utm_source = linkValue(link, 'utm_source')?.replaceAll('%20', '_');
    const utm_medium = linkValue(link, 'utm_medium');
    const utm_campaign = linkValue(link, 'utm_campaign')?.replaceAll('%20', '_');
    if (utm_source === undefined || utm_medium === undefined || utm_campaign === undefined) return;
    await this.capture({ utm_source, utm_medium, utm_campaign });
  }

  async getUtmFromUrlBranch(params: LinkParams) {
    const utm_source = textAt(params, '~channel');
    const utm_medium = textAt(params, '~feature');
    const utm_campaign = textAt(params, '~campaign');
    if (utm_source && utm_medium && utm_campaign)
      await this.capture({ utm_source, utm_medium, utm_campaign });
  }

  private capture(values: UtmValues) {
    this.utm = { ...values, expired_at: createExpiredDate(suffixOf(values)).toISOString() };
    return storeAsyncStorageData(UTM_KEY, JSON.stringify(this.utm));
  }
}

function checkActiveUtm(record: UtmData | null): UtmValues {
  if (!record) return NO_CAMPAIGN;
  const { utm_source, utm_medium, utm_campaign, expired_at } = record;
  const remaining = Date.parse(expired_at) - Date.now();
  if (remaining < 0) removeAsyncStorageData(UTM_KEY);
  return remaining > 0 ? { utm_source, utm_medium, utm_campaign } : NO_CAMPAIGN;
}

/** The stored campaign while it is valid. Fails when the stored text is not JSON. */
export const readActiveUtm = async () =>
  checkActiveUtm(JSON.parse((await getAsyncStorageData(UTM_KEY)) || 'null'));
