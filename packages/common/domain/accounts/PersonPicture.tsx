import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '../../ui/images/KitImage';
import { COLORS } from '../../ui/theme/COLORS';

interface PersonPictureProps {
  /** Its address. Without one there is a mark in its place. */
  source: string;
  size: number;
  testID?: string;
}

/** Somebody's own picture. It says nothing that their name beside it doesn't. */
export const PersonPicture = ({ source, size, testID }: PersonPictureProps) => {
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View aria-hidden style={[styles.ground, round]} testID={testID}>
      {source ? (
        <KitImage cacheImage source={source} style={round} />
      ) : (
        <UserRound color={COLORS.purple} size={size / 2} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: COLORS.white,
    backgroundColor: COLORS.purple3,
  },
});
