import { renderUi } from '@test/renderUi';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { t } from '@/i18n';
import type { SheetHandle } from '../BaseModal/types';
import { ModalImagesView } from '../ModalImagesView/ModalImagesView';
import { ProductImageShowcase } from '../ProductImageShowcase/ProductImageShowcase';

const pictures = (...names: string[]) => names.map((url) => ({ url }));

test('the showcase opens its current pictures at the one tapped', () => {
  const { currentRoute } = renderUi(<ProductImageShowcase imageData={pictures('a', 'b')} />, {
    routes: ['ImageViewerScreen'],
  });
  screen.rerender(<ProductImageShowcase imageData={pictures('c', 'd')} />);
  fireEvent.press(screen.getByLabelText('Picture 2/2'));
  expect(currentRoute()?.params).toEqual({
    visible: true,
    defaultIndex: 1,
    imageList: [{ uri: 'c' }, { uri: 'd' }],
  });
});

test('the picture sheet opens the viewer at the selected picture', async () => {
  const sheet = createRef<SheetHandle>();
  renderUi(<ModalImagesView visible={sheet} images={pictures('a', 'b', 'c')} />);
  act(() => sheet.current?.present());
  fireEvent.press(await screen.findByLabelText('Picture 3/3'));
  fireEvent.press(screen.getByLabelText(t('PREVIEW_IMAGE')));
  expect(
    screen.getAllByRole('tab', { name: 'Picture 3/3', selected: true, includeHiddenElements: true }),
  ).toHaveLength(2);
});
