import { useEffect, useEffectEvent, type ReactNode } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { leaveScreen } from '../../../frame/start/BackHandlerWrapper';
import type { WithUser } from '../LoginOptions';
import { ProfileDetailsForm } from './ProfileDetailsForm';
import type { ProfileDetailsParams } from './profileDetailsParams';

interface ProfileDetailsScreenProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { params?: ProfileDetailsParams };
  /** The address of the person's picture, in place of the one in their profile. */
  picture?: string;
  /** Under the fields: a way to the password, say. */
  children?: ReactNode;
}

/** Name, number and address of who is logged in. */
export const ProfileDetailsScreen = ({ navigation, route, ...rest }: ProfileDetailsScreenProps) => {
  const { data, isLoggedIn } = useSelector(({ common }: WithUser) => common.user);
  const { errors, onGone, ...given } = route.params ?? {};
  const end = useEffectEvent(() => onGone?.());
  useEffect(() => () => end(), []);
  if (!isLoggedIn) return null;
  return (
    <ProfileDetailsForm
      {...rest}
      {...given}
      customErrors={errors}
      goBack={() => leaveScreen(navigation)}
      user={data}
    />
  );
};
