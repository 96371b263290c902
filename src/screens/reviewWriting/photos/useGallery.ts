import { useCallback, useEffect, useState } from 'react';
import { type LibraryPhoto, photoLibrary } from '@/platform/photoLibrary';
import { checkPermissionMedia, requestPermissionMedia } from '@/utils/permissions';

/** The library's newest photos, undefined until they have been read. The permissions are asked for first. */
export function useGallery() {
  const [access, setAccess] = useState<'granted' | 'refused'>();
  const [photos, setPhotos] = useState<LibraryPhoto[]>();

  const ask = useCallback(async (openSettings: boolean) => {
    const answer = (await checkPermissionMedia()) ? undefined : await requestPermissionMedia(openSettings);
    const isRefused = answer?.isHasBlockedPermission || answer?.isHasRejectedPermission;
    setAccess(isRefused ? 'refused' : 'granted');
    if (!isRefused) setPhotos(await photoLibrary.recentPhotos());
  }, []);
  useEffect(() => void ask(false), [ask]);

  return { access, photos, askAgain: () => void ask(true) };
}
