import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GlobalButton, Header, Text } from '@/components';
import { t } from '@/i18n';
import { FONT_SIZE } from '@/theme';

interface CompletionHeaderProps {
  title: string;
  onBack?: () => void;
  onSkip: () => void;
}

export function CompletionHeader({ title, onBack, onSkip }: CompletionHeaderProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: false });
  }, [navigation]);

  return (
    <View style={[styles.bar, { marginTop: top }]}>
      <Header onBackPress={onBack} />
      <Text role="heading" type="baseMediumBold" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <GlobalButton type="ghost" isCapitalize={false} label={t('Skip')} onPress={onSkip} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 56, paddingLeft: 16, paddingRight: 8 },
  title: { flex: 1, fontSize: FONT_SIZE.fontSize18 },
});
