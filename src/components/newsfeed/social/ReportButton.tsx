import { type IconComponent, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { NewsfeedPost, ReportReason } from '@/types/newsfeed';
import { useSheet } from '../../BaseModal/useSheet';
import { ReportNewsfeed } from '../../ReportNewsfeed/ReportNewsfeed';
import { ActionIcon } from './ActionIcon';

interface ReportButtonProps {
  onReport: (reason: ReportReason) => void;
  icon?: IconComponent;
  size?: number;
  /** To the action beside it. */
  gap?: number;
  fill?: string;
}

/** A flag that asks for the reason of a report. */
export function ReportButton({ onReport, icon = svgIcons.REPORT_ICON, ...look }: ReportButtonProps) {
  const sheet = useSheet();

  function submit(reason: ReportReason) {
    onReport(reason);
    sheet.close();
  }

  return (
    <>
      <ActionIcon {...look} icon={icon} label={t('REPORT')} onPress={sheet.present} />
      <ReportNewsfeed innerRef={sheet.ref} close={sheet.close} onSubmit={submit} />
    </>
  );
}

export function ReportPostButton({
  post,
  ...look
}: Omit<ReportButtonProps, 'onReport'> & { post: NewsfeedPost }) {
  const { postActions } = useStores().newsfeedStore;
  const { _id, object_type } = post;
  return (
    <ReportButton
      {...look}
      onReport={(type) => postActions.reportNewsfeed(_id, { newsfeed_id: _id, type, object_type })}
    />
  );
}
