import { View } from 'react-native';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { SELLER_TEST_IDS } from './SELLER_TEST_IDS';

interface ProfilePictureProps {
  /** Its address. Without one there is a mark in its place. */
  picUrl?: string;
  size: number;
}

const { SELLER_PROFILE_PIC_CARD, EMPTY_PROFILE_PIC } = SELLER_TEST_IDS;

/** A seller's own picture. */
export const ProfilePicture = ({ picUrl = '', size }: ProfilePictureProps) => (
  <View testID={SELLER_PROFILE_PIC_CARD}>
    <PersonPicture size={size} source={picUrl} testID={picUrl ? undefined : EMPTY_PROFILE_PIC} />
  </View>
);
