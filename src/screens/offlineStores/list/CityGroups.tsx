import { Fragment, type ReactNode, useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Chevron, Icon, Text } from '@/components';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { NearMeGroup, OfflineStore } from '@/types/offlineStore';
import { unlessDoubleTap } from '@/utils/doubleTap';

interface CityGroupsProps {
  /** Memoised: every new list opens its first city. */
  groups: NearMeGroup[];
  countText: (count: number) => string;
  renderStore: (store: OfflineStore) => ReactNode;
}

/** Stores under their cities, of which at most one is open. */
export function CityGroups({ groups, countText, renderStore }: CityGroupsProps) {
  const [choice, setChoice] = useState<{ groups: NearMeGroup[]; city?: string }>();
  const openCity = choice?.groups === groups ? choice.city : groups[0]?.city;

  function onStoreCityPressed(city: string) {
    LayoutAnimation.easeInEaseOut();
    setChoice({ groups, city: city === openCity ? undefined : city });
  }

  return (
    <View style={styles.list}>
      {groups.map(({ city, stores }) => {
        const isOpen = city === openCity;
        return (
          <Fragment key={city}>
            <Pressable
              role="button"
              aria-expanded={isOpen}
              style={[styles.city, isOpen && styles.open]}
              // The city that closes above can move another under the finger.
              onPress={unlessDoubleTap(() => onStoreCityPressed(city))}
            >
              <Icon xml={svgIcons.STORE_LOCATION_ICON} fill={Colors.FLAMINGO_600} />
              <Text type="textBaseBold" style={Layout.flex}>
                {city}
              </Text>
              <Text type="textBaseSmall">{countText(stores.length)}</Text>
              <Chevron isOpen={isOpen} />
            </Pressable>
            {isOpen && stores.map((store) => <Fragment key={store._id}>{renderStore(store)}</Fragment>)}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN, paddingTop: CustomSpacing(4) },
  city: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    padding: CustomSpacing(12),
    borderRadius: 8,
    backgroundColor: Colors.NEUTRAL_100,
  },
  open: { backgroundColor: Colors.LAVENDER_BLUSH_600 },
});
