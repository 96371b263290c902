import { useCallback, useEffect, useState } from 'react';
import { type LibraryPhoto, photoLibrary } from '@/platform/photoLibrary';
import { checkPermissionMedia, requestPermissionMedia } from '@/utils/permissions';

/** The library's newest photos, asking for the permissions first. Undefined until that is settled. */
export function useGallery() {
  const [gallery, setGallery] = useState<LibraryPhoto[] | 'refused'>();

  const ask = useCallback(async (openSettings: boolean) => {
    const answer = (await checkPermissionMedia()) ? undefined : await requestPermissionMedia(openSettings);
    const isRefused = answer?.isHasBlockedPermission || answer?.isHasRejectedPermission;
    setGallery(isRefused ? 'refused' : await photoLibrary.recentPhotos());
  }, []);
  useEffect(() => void ask(false), [ask]);

  return { gallery, askAgain: () => void ask(true) };
}
