/*
 * Draws a wrapping grid of tinted service cards, two to a row, from the store's otherServices
 * list. A press goes through pressService, which unpacks the service and calls the handler given
 * by the parent, so this component opens nothing itself. The source passed along marks the press
 * as coming from this list and not from the main grid.
 */
import { StyleSheet, View } from 'react-native';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { LandingPart } from '../parts/LandingPart';
import { getContent } from '../VeltoLandingSelector';
import { getGridBoxWidth } from './grid';
import { pressService, type OnServicePress } from './onVeltoServiceClick';
import { PinkTextBadge } from './PinkTextBadge';

/**
 * The content key is otherServices, but the request handed to LandingPart is "services", the same
 * one the tenant grid names.
 */
const getOtherServices = getContent('otherServices');
/**
 * Dealt out by position and repeated: with four tints the fifth card, index 4, gets 4 % 4 = 0, the
 * first tint again. Reordering the services therefore changes their colours.
 */
const TINTS = ['#efe9fd', '#ffefe2', '#e3f7ee', '#e6eefe'];

/** For those who own a home, or buy one. */
export const OtherServices = ({ onClickHandler }: { onClickHandler: OnServicePress }) => {
  const services = useSuiteSelector(getOtherServices);
  return (
    <LandingPart
      isEmpty={!services.length}
      request="services"
      stub={
        <View style={styles.cards}>
          <StubBlock height={HEIGHT} radius={16} width={WIDTH} />
          <StubBlock height={HEIGHT} radius={16} width={WIDTH} />
        </View>
      }
      title={otherServicesStrings.otherServices}
    >
      <View style={styles.cards}>
        {services.map((service, index) => (
          <PressArea
            key={service.id}
            activeOpacity={0.7}
            debounceTime={500}
            onPress={() => pressService(onClickHandler, service, SOURCES.VELTO_LANDING_OTHER)}
            style={[styles.card, { backgroundColor: TINTS[index % TINTS.length] }]}
            testID={`service-${service.orderType}`}
          >
            <BaseText look={styles.name} numberOfLines={2}>
              {service.displayName}
            </BaseText>
            <KitImage cacheImage resizeMode="contain" source={service.imageUrl} style={styles.picture} />
            {service.tag ? (
              <View style={styles.tag}>
                <PinkTextBadge text={service.tag} />
              </View>
            ) : null}
          </PressArea>
        ))}
      </View>
    </LandingPart>
  );
};

/**
 * Two columns with a gap of 12: a screen of 375 gives (375 - 48 - 12) / 2 = 157.5, floored to 157.
 * Two cards and the gap then take 326 of the 327 available; a width rounded up would wrap the
 * second card. The 12 must match the gap in the cards style.
 */
const WIDTH = Math.floor(getGridBoxWidth(2, 12));
const HEIGHT = 104;

/**
 * Picture and tag are positioned absolutely, so neither moves the name at the top.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 24 },
  card: { width: WIDTH, height: HEIGHT, padding: 12, borderRadius: 16 },
  name: { ...FONTS.getFontStyle('500'), fontSize: 14, lineHeight: 18, color: VELTO_COLORS.grey20 },
  picture: { position: 'absolute', right: 10, bottom: 8, width: 52, height: 52 },
  tag: { position: 'absolute', left: 12, bottom: 12 },
});
