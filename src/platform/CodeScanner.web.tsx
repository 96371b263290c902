import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { ScannedCode } from '@/types/device';
import type { CodeScannerProps } from './CodeScanner';

function typeOf(value: string): ScannedCode['type'] {
  if (/^\d{8}$/.test(value)) return 'ean-8';
  if (/^\d{13}$/.test(value)) return 'ean-13';
  return /^\d+$/.test(value) ? 'code-128' : 'qr';
}

/** Takes a typed code: digits are a product barcode, anything else the text of a QR code. */
export function CodeScanner({ active, style, onCodeScanned }: CodeScannerProps) {
  const [text, setText] = useState('');

  function scan() {
    const value = text.trim();
    if (!value) return;
    setText('');
    onCodeScanned([{ type: typeOf(value), value }]);
  }

  return (
    <View style={[styles.camera, style]}>
      <TextInput
        aria-label="Code to scan"
        placeholder="Type a code and press Enter"
        editable={active}
        value={text}
        onChangeText={setText}
        onSubmitEditing={scan}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { justifyContent: 'center', backgroundColor: '#222' },
  input: { margin: 24, padding: 12, borderRadius: 8, backgroundColor: '#fff', textAlign: 'center' },
});
