/*
 * Lays a title, a chip with the time of the next jackpot and, if there are winners, a link to them
 * over a background picture. `useHasWinners` settles the height, the picture and the link
 * together, so the frame keeps matching its image. A press on the link is handed to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getNextJackpotTime } from '../jackpotWinners';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { InfoChip } from './InfoChip';
import { jackpotCardHeightV2, jackpotCardHeightV3, jackpotCardWidth } from './jackpotLook';
import { useHasWinners, WinnersLink } from './WinnersLink';

const { payAgainToWinJackpot, jackpot, nextJackpotIn } = otherServicesStrings;

/** For who has paid today: tomorrow there is another one. */
export const JackpotPaidBanner = ({ linkOnPress }: { linkOnPress: () => void }) => {
  // With winners the card takes the V2 height and picture and shows the link. Without them it
  // takes the V3 pair, and the title gets a margin of 5 below it.
  const hasWinners = useHasWinners();
  // The chip's time is worked out during rendering, so its text moves on when the banner renders
  // again.
  return (
    <View
      style={[styles.banner, { height: hasWinners ? jackpotCardHeightV2 : jackpotCardHeightV3 }]}
      testID="jackpot_paid_banner"
    >
      <KitImage
        resizeMode="contain"
        source={REWARDS_IMAGES[hasWinners ? 'jackpotBackgroundImageV2' : 'jackpotBackgroundImageV3']}
        style={styles.picture}
      />
      <SimpleText
        fontType="medium"
        style={[styles.title, !hasWinners && styles.apart]}
        text={payAgainToWinJackpot}
        type={textTypes.large}
      >
        <SimpleText fontType="medium" style={styles.jackpot} text={jackpot} type={textTypes.large} />
      </SimpleText>
      <View style={styles.chip}>
        <InfoChip
          backgroundColor={COLORS.grey_18}
          leftIcon={REWARDS_IMAGES.greyClockIcon}
          title={`${nextJackpotIn}${getNextJackpotTime()}`}
          titleStyles={styles.time}
          titleType={textTypes.smaller}
        />
      </View>
      {hasWinners && (
        <View style={styles.link}>
          <WinnersLink onPress={linkOnPress} />
        </View>
      )}
    </View>
  );
};

/**
 * The picture is absolute and comes first among the children, so the texts are drawn over it.
 * `flex-end` keeps them on the right side of the card.
 */
const styles = StyleSheet.create({
  banner: {
    width: jackpotCardWidth,
    marginHorizontal: 24,
    paddingRight: 12,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  title: { color: COLORS.white, textAlign: 'right' },
  apart: { marginBottom: 5 },
  jackpot: { color: COLORS.yellow_250_1 },
  chip: { marginTop: 6 },
  time: { color: COLORS.white60, lineHeight: 16 },
  link: { marginTop: 10 },
});
