import { StyleSheet, View } from 'react-native';
import { NetworkLogViewer } from '@/platform/networkLog';
import { Colors } from '@/theme';

export const NetworkLoggerScreen = () => (
  <View style={styles.screen}>
    <NetworkLogViewer />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
});
