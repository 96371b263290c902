import { fireEvent, render, screen } from '@testing-library/react-native';
import { WebView } from './WebView';

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'a page that the phone has ended to free memory is loaded anew (%s)',
  (event) => {
    render(<WebView accessibilityLabel="3-D Secure" source={{ uri: 'https://issuer.example/3ds' }} />);
    const ended = screen.getByLabelText('3-D Secure');
    fireEvent(ended, event);
    expect(ended).not.toBeOnTheScreen();
    expect(screen.getByLabelText('3-D Secure')).toBeOnTheScreen();
  },
);
