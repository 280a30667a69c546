/*
 * Draws the questionnaire around what useFinder returns: first the listings to choose from, then
 * one question at a time, or a notice for an owner without free listings. The footer and the back
 * gesture call the finder, which decides on the next step. The screen turns the new state into
 * titles, progress and content, and scrolls back to the top.
 */
import { useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CloseIcon } from '../../shared/widgets/CloseIcon';
import { OwnerPackageDataLoader } from '../shop/OwnerPackageDataLoader';
import { FINDER_TEXTS } from './FINDER_TEXTS';
import type { FinderRoutes } from './finderRoutes';
import { ListingStep, NoFreeListings } from './ListingStep';
import { QuestionList } from './QuestionList';
import { useFinder } from './useFinder';

const { BACK, FIND, NEXT, POST_LISTING } = FINDER_TEXTS;

/** How far one is: the listing comes first, then eight questions. */
const ProgressBar = ({ index = 1 }: { index?: number }) => (
  <View style={styles.track}>
    <View style={[styles.fill, { width: `${11.2 * (index + 1)}%` }]} testID="finderProgress" />
  </View>
);

/**
 * Here "primary" is the way back and "secondary" the way on, although the way on is drawn as the
 * PrimaryButton.
 */
interface FooterProps {
  /**
   * An empty text leaves the back button out, and the other one takes the whole width.
   */
  primaryText: string;
  secondaryText: string;
  /**
   * While false, the way on is shown but disabled.
   */
  canGoOn: boolean;
  onPrimaryPress: () => void;
  onSecondaryPress: () => void;
}

/**
 * As the title is the key, a change from NEXT to FIND mounts a new button, and nothing held inside
 * the old one carries over.
 */
const Footer = ({ primaryText, secondaryText, canGoOn, onPrimaryPress, onSecondaryPress }: FooterProps) => (
  <View style={styles.footer}>
    {primaryText !== '' && (
      <PressArea onPress={onPrimaryPress} style={styles.back} testID="finderBack">
        <RoleText tone="quiet">{primaryText}</RoleText>
      </PressArea>
    )}
    <View style={styles.next}>
      <PrimaryButton
        // What it does changes with its title.
        key={secondaryText}
        disabled={!canGoOn}
        onPress={onSecondaryPress}
        testID="finderNext"
        title={secondaryText}
      />
    </View>
  </View>
);

interface QuestionnaireScreenProps {
  route: { params?: FinderRoutes['QUESTIONNAIRE_SCREEN'] };
}

/** An owner who doesn’t know which package to buy answers a few questions, and gets one recommended. */
export const QuestionnaireScreen = ({ route: { params } }: QuestionnaireScreenProps) => {
  const finder = useFinder(params);
  // Without a question the owner is at the choice of a listing: the footer then has no back
  // button, though the back gesture still calls goBack.
  const { freeListings, listing, question, screenIndex, originalSource } = finder;
  const scroller = useRef<ScrollView>(null);
  // Wraps a step so that what follows starts at the top. The scroll view stays the same between
  // questions and would otherwise keep the position of the last one. It jumps without animation,
  // as the content is new anyway.
  const turn = (to: () => void) => (): void => {
    to();
    scroller.current?.scrollTo({ y: 0, animated: false });
  };
  const goBack = turn(finder.goBack);

  // Without free listings the button’s title is POST_LISTING, but its press still goes through
  // finder.goOn.
  const hasListings = freeListings.length > 0;
  const nextTitle = finder.isLast ? FIND : NEXT;
  return (
    <Screen
      failed={finder.tryAgain}
      footer={
        <Footer
          canGoOn={finder.canGoOn}
          onPrimaryPress={goBack}
          onSecondaryPress={turn(finder.goOn)}
          primaryText={question ? BACK : ''}
          secondaryText={hasListings ? nextTitle : POST_LISTING}
        />
      }
      header={
        <>
          <CloseIcon onClose={finder.close} />
          <ProgressBar index={screenIndex} />
        </>
      }
      loading={finder.isLoading}
      onBack={goBack}
      scrollView={scroller}
      style={styles.ground}
      testID="packageFinder"
    >
      <OwnerPackageDataLoader />
      {question && listing && (
        <QuestionList currentQuestion={question} listingId={listing.id} originalSource={originalSource} />
      )}
      {!question && hasListings && <ListingStep listings={freeListings} />}
      {!hasListings && <NoFreeListings originalSource={originalSource} />}
    </Screen>
  );
};

/**
 * The fill is 11.2 * (index + 1) percent wide: 11.2% at the listing, 100.8% at index 8. The
 * track’s hidden overflow cuts off what is beyond 100%.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: ROLES.light.page },
  track: { height: 8, overflow: 'hidden', backgroundColor: ROLES.light.inset },
  fill: { height: 8, backgroundColor: ROLES.light.accent },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 16,
    backgroundColor: ROLES.light.card,
  },
  back: { minHeight: 48, minWidth: 88, alignItems: 'center', justifyContent: 'center' },
  next: { flex: 1 },
});
