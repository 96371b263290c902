import { useCallback, useEffect, useState } from 'react';
import { type LibraryPhoto, photoLibrary } from '@/platform/photoLibrary';
import { checkPermissionMedia, type Occasion, requestPermissionMedia } from '@/utils/permissions';

/** The library's newest photos, undefined until they have been read. The permissions are asked for first. */
export function useGallery() {
  const [access, setAccess] = useState<'granted' | 'refused'>();
  const [photos, setPhotos] = useState<LibraryPhoto[]>();

  const ask = useCallback(async (occasion: Occasion) => {
    const answer = (await checkPermissionMedia()) ? undefined : await requestPermissionMedia(occasion);
    const isRefused = answer?.isHasBlockedPermission || answer?.isHasRejectedPermission;
    setAccess(isRefused ? 'refused' : 'granted');
    if (!isRefused) setPhotos(await photoLibrary.recentPhotos());
  }, []);
  useEffect(() => void ask('opening'), [ask]);

  return { access, photos, askAgain: () => void ask('tap') };
}
