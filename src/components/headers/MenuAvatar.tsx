import { useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';
import { AppNavigator } from '@/navigation/AppNavigator';

import { AvatarBadge } from '../people/AvatarBadge';

/** The person's own picture in a header. It opens the main drawer. */
export const MenuAvatar = () => {
  const user = useAppSelector(AuthSelector.getUserInfo);
  return (
    <AvatarBadge
      aria-label="Menu"
      size={40}
      isGuest={!user?.access_token}
      source={user?.userInfo?.user_picture?.url}
      tier={user?.userInfo?.user_loyalty?.TierCode ?? 'Bronze'}
      onTapped={AppNavigator.openDrawer}
    />
  );
};
