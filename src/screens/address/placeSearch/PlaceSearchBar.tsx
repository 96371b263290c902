import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { BaseTextInput, Icon, IconButton } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';

interface PlaceSearchBarProps {
  query: string;
  onSearch: (text: string) => void;
  onClear: () => void;
}

const PLACEHOLDER = 'Enter area, city, or building (e.g. Jakarta Barat)';

export function PlaceSearchBar({ query, onSearch, onClear }: PlaceSearchBarProps) {
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);

  function clear() {
    onClear();
    input.current?.blur();
  }

  return (
    <View style={styles.strip}>
      <View style={[styles.field, isFocused && styles.focused]}>
        <Icon xml={svgIcons.SIMPLE_SEARCH_ICON} width={16} height={16} />
        <BaseTextInput
          ref={input}
          accessibilityLabel={t('FIND_LOCATION')}
          placeholder={PLACEHOLDER}
          placeholderTextColor={Colors.CHARCOAL_400}
          returnKeyType="search"
          value={query}
          style={styles.input}
          onChangeText={onSearch}
          onSubmitEditing={() => onSearch(query)}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
        {query ? (
          <IconButton
            accessibilityLabel={t('Clear')}
            iconSource={svgIcons.CLEAR_ICON}
            width={18}
            height={18}
            onPress={clear}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: PAGE_MARGIN,
    boxShadow: `0 2px 4px ${Colors.NEUTRAL_200}`,
  },
  field: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: CustomSpacing(10),
    borderColor: Colors.NEUTRAL_200,
    backgroundColor: Colors.NEUTRAL_200,
  },
  focused: { borderColor: Colors.FLAMINGO_400, backgroundColor: Colors.SNOW_9 },
  input: {
    flex: 1,
    minWidth: 0,
    height: CustomSpacing(40),
    fontFamily: FONT_FAMILY.LATO_REGULAR,
    fontSize: FONT_SIZE.fontSize13,
  },
});
