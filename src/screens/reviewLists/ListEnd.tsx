import { LoadingOverlay, Spacer, VStack } from '@/components';
import { CustomSpacing } from '@/theme';

export const ListEnd = ({ isLoading }: { isLoading: boolean }) => (
  <VStack top={CustomSpacing(8)}>
    <LoadingOverlay show={isLoading} size={17} fillAbsolute={false} />
    <Spacer bottomSafeAreaHeight />
  </VStack>
);
