import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import type { ScreenProps } from '@/types/navigation';
import { PromotionBlock } from './PromotionBlock';
import { SectionsPage } from './SectionsPage';
import { useCampaignPage } from './useCampaignPage';

export const CampaignPromotionScreen = observer(({ route }: ScreenProps<'CampaignPromotionScreen'>) => {
  const slug = route.params?.slug ?? '';
  const { page, ...state } = useCampaignPage(slug, true);
  const campaign = page.getCampaignResponse;
  const [chosenTab, setChosenTab] = useState<SectionBanner['tab_key']>();

  const tabList = campaign?.sections?.find((section) => section?.sub_type === 'tab_banner')?.banner ?? [];
  const activeTab = (tabList.find(({ tab_key }) => tab_key === chosenTab) ?? tabList[0])?.tab_key;
  const tabs = { data: tabList, activeTab, onPress: setChosenTab };
  // The back end writes a key as a number or as text.
  const isShown = ({ is_child, tab_key }: CampaignSection) =>
    !is_child || tabList.length === 0 || `${tab_key}` === `${activeTab}`;

  return (
    <SectionsPage
      {...state}
      leftOut={state.leftOut.filter(isShown)}
      sections={campaign?.sections}
      renderSection={(section, index) =>
        isShown(section) && (
          <PromotionBlock data={section} page={page} slug={slug} isFirst={index === 0} tabs={tabs} />
        )
      }
      bottomSpace={64}
    />
  );
});
