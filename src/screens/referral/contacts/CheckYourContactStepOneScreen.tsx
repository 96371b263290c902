import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import {
  CheckBox,
  GlobalButton,
  Icon,
  LoadingOverlay,
  Page,
  SimpleSearchBar,
  Spacer,
  Text,
} from '@/components';
import { useStableCallback } from '@/hooks/useStableCallback';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { isNamed, type MobileContact } from './phoneContacts';
import { StepHeading } from './StepHeading';
import { useContactInvitations } from './useContactInvitations';

const MAX_SELECTED = 15;
const SEARCH = 'search';
// The list's header counts as row 0. FlashList would pin a second copy of the field, without its text.
const PINNED_ROWS = [1];

export const CheckYourContactStepOneScreen = observer(
  ({ navigation }: ScreenProps<'CheckYourContactStepOneScreen'>) => {
    const { contacts, listSelected, toggle, invite, recordAndContinue, isBusy } = useContactInvitations();
    const [keyword, setKeyword] = useState('');
    const shown = contacts?.filter((contact) => isNamed(contact, keyword)) ?? [];
    const inviteLabel = t('CHECKYOUR_CONTACT_INVITE_BUTTON_TEXT');

    const buttonOnPress = useStableCallback(recordAndContinue);
    useEffect(() => navigation.setParams({ buttonOnPress }), [navigation, buttonOnPress]);

    const search = (
      <View style={styles.search}>
        <SimpleSearchBar
          placeholder={t('CHECKYOUR_CONTACT_SEARCH_PLACEHOLDER_TEXT')}
          onKeywordChange={setKeyword}
        />
      </View>
    );

    function renderContact(contact: MobileContact) {
      const isSelected = listSelected.includes(contact);
      const isBarred = !isSelected && listSelected.length >= MAX_SELECTED;
      return (
        <View role="listitem" style={styles.row}>
          <CheckBox
            accessibilityLabel={contact.name}
            checked={isSelected}
            disabled={isBarred}
            onChange={() => toggle(contact)}
          />
          <Text numberOfLines={1} style={Layout.flex}>
            {contact.name}
          </Text>
          <GlobalButton
            type="outline"
            label={inviteLabel}
            disabled={isBarred}
            buttonStyle={styles.button}
            onPress={() => invite([contact])}
          />
        </View>
      );
    }

    return (
      <Page>
        <FlatList<MobileContact | typeof SEARCH>
          data={[SEARCH, ...shown]}
          keyExtractor={(item) => (item === SEARCH ? SEARCH : item.recordID)}
          renderItem={({ item }) => (item === SEARCH ? search : renderContact(item))}
          stickyHeaderIndices={PINNED_ROWS}
          removeClippedSubviews={false}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={
            <StepHeading step={1} title={t('CHECKYOUR_CONTACT_INVITE_YOUR_FRIEND_TITLE_TEXT')}>
              <Text style={styles.message}>{t('CHECKYOUR_CONTACT_INVITE_YOUR_FRIEND_BODY_TEXT')}</Text>
            </StepHeading>
          }
          ListFooterComponent={
            <>
              <LoadingOverlay show={!contacts} size={24} fillAbsolute={false} />
              {contacts && shown.length === 0 && <NoContacts isSearching={keyword !== ''} />}
              <Spacer bottomSafeAreaHeight />
            </>
          }
        />
        {listSelected.length > 0 && (
          <View style={styles.bar}>
            <View style={Layout.flexRowBetween}>
              <Text type="textBaseBold">
                {listSelected.length}/{MAX_SELECTED} {t('CHECKYOUR_CONTACT_FRIENDS_SELECTED_TEXT')}
              </Text>
              <GlobalButton
                label={`${inviteLabel} (${listSelected.length})`}
                buttonStyle={styles.button}
                onPress={() => invite(listSelected)}
              />
            </View>
            <Spacer bottomSafeAreaHeight />
          </View>
        )}
        <LoadingOverlay full show={isBusy} />
      </Page>
    );
  },
);

const NoContacts = ({ isSearching }: { isSearching: boolean }) => (
  <View style={styles.empty}>
    <Icon xml={svgIcons.CONTACT_GET_MEMBER_ICON} width={64} height={64} />
    <Text style={styles.message}>
      {t(isSearching ? 'CHECKYOUR_CONTACT_SEARCH_EMPTY_TEXT' : 'CHECKYOUR_CONTACT_EMPTY_STATE_TEXT')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  message: { lineHeight: CustomSpacing(20), textAlign: 'center' },
  search: {
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: Colors.WHITE,
  },
  row: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: PAGE_MARGIN,
  },
  button: { paddingHorizontal: CustomSpacing(16) },
  empty: { alignItems: 'center', gap: CustomSpacing(16), padding: CustomSpacing(48) },
  bar: {
    paddingTop: CustomSpacing(12),
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 -1px 4px ${Colors.BLACK_20}`,
  },
});
