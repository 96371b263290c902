import { TextInput } from 'react-native';
import type * as Phone from './SheetTextInput';

// The library's own input throws on blur in a browser, where there is no keyboard to make way for.
export const SheetTextInput: typeof Phone.SheetTextInput = (props) => <TextInput {...props} />;
