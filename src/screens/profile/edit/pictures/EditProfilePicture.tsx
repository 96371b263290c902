import { useState } from 'react';
import { DEFAULT_PROFILE_PICTURE, svgIcons } from '@/assets';
import { ImageProfile, useCroppedPick } from '@/components';
import type { PickedImage } from '@/types/device';
import type { UserProfile } from '@/types/profile';
import { handleCameraLaunch } from '@/utils/imagePicker';
import { checkPermissionMedia, requestPermissionMedia } from '@/utils/permissions';
import { ProfilePictureModal } from './ProfilePictureModal';

interface EditProfilePictureProps {
  profile: UserProfile;
  image?: PickedImage | string;
  /** A removal hands over the default picture's address. */
  onUpdateImage: (picture: PickedImage | string) => void;
}

export function EditProfilePicture({ profile, image, onUpdateImage }: EditProfilePictureProps) {
  const [isOpen, setOpen] = useState(false);
  const gallery = useCroppedPick({ aspectRatio: 1, maxSide: 1000, onPicked: onUpdateImage });
  // The back end names the avatar that it generates after the user.
  const isDefault =
    typeof image === 'string' &&
    (image === DEFAULT_PROFILE_PICTURE || image.includes(profile.user_name || DEFAULT_PROFILE_PICTURE));

  async function open() {
    if (!(await checkPermissionMedia())) void requestPermissionMedia('opening');
    setOpen(true);
  }

  function take(picture: PickedImage | string) {
    setOpen(false);
    onUpdateImage(picture);
  }

  return (
    <>
      <ImageProfile
        noBadge
        isProfile
        useCDN={false}
        image={image}
        isExpertReviewer={profile.is_expert_reviewer}
        userLevel={profile.user_level}
        icon={svgIcons.ICON_CAMERA}
        onPressIcon={open}
      />
      <ProfilePictureModal
        isVisible={isOpen}
        selectGalery={() => gallery.pick(() => setOpen(false))}
        selectCamera={() => handleCameraLaunch(take)}
        removePicture={isDefault ? undefined : () => take(DEFAULT_PROFILE_PICTURE)}
        onRequestClose={() => setOpen(false)}
      />
      {gallery.sheet}
    </>
  );
}
