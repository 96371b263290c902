import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { BaseTextInput } from '../BaseTextInput/BaseTextInput';
import { BagHeaderIcon } from '../Header/icons/BagHeaderIcon';
import { IconButton } from '../icons/IconButton';

interface KeywordFieldProps {
  value: string;
  /** The clear button reports the empty text. */
  onChange: (keyword: string) => void;
  onSubmit: () => void;
}

/** The keyword above a page of results, and the bag beside it. */
export function KeywordField({ value, onChange, onSubmit }: KeywordFieldProps) {
  // Losing focus does not end it, or the clear button would go before its own press.
  const [isEditing, setEditing] = useState(false);

  function submit() {
    setEditing(false);
    onSubmit();
  }

  return (
    <>
      <View style={styles.box}>
        <BaseTextInput
          role="searchbox"
          accessibilityLabel={t('Search')}
          autoCorrect={false}
          enterKeyHint="search"
          value={value}
          style={styles.input}
          onFocus={() => setEditing(true)}
          onChangeText={onChange}
          onSubmitEditing={submit}
        />
        {isEditing && (
          <IconButton
            accessibilityLabel={t('Clear')}
            iconSource={svgIcons.CLEAR_ICON}
            width={18}
            height={18}
            spacerSize={0}
            onPress={() => onChange('')}
          />
        )}
      </View>
      <BagHeaderIcon />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.NEUTRAL_300,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: CustomSpacing(38),
    padding: 0,
    fontFamily: FONT_FAMILY.LATO_REGULAR,
    fontSize: FONT_SIZE.regular,
  },
});
