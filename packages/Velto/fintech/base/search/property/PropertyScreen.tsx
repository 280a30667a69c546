/*
 * Puts together the page of one home from its route params. `useProperty` supplies the home as far
 * as it is known, with a state that steers the rest: "gone" replaces the page by a notice,
 * "partly" and "failed" still show what is known, and "here" adds the rows of more homes. The same
 * `home` goes to each section, and the sections decide for themselves what to leave out. Saving,
 * sharing and contacting work from it too, so they don't have to wait for the full details.
 */
import Heart from 'lucide-react-native/icons/heart';
import Share2 from 'lucide-react-native/icons/share-2';
import { StyleSheet, View } from 'react-native';
import { getContactButtonTitle } from '@tavreno/common/domain/listings/card/sellerLabels';
import { getShareUrl } from '@tavreno/common/domain/listings/getShareUrl';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { getPropertyKey } from '@tavreno/common/domain/listings/parseListResponse';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { share } from '@tavreno/common/platform/share';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { contactSeller } from '../contact/contactSeller';
import { isPropertyStateContacted } from '../contact/flatState';
import { useSavedHome } from '../saved/useSavedHome';
import { MoreHomes } from './MoreHomes';
import { PropertyFacts } from './PropertyFacts';
import { PropertyHead } from './PropertyHead';
import { PropertyPictures } from './PropertyPictures';
import { PropertyPlace } from './PropertyPlace';
import type { PropertyParams } from './propertyRoutes';
import { PropertySellers } from './PropertySellers';
import { useProperty } from './useProperty';

const SOURCE = 'details_page';

const PropertyPage = ({ params }: { params: PropertyParams }) => {
  const navigation = useSuiteNavigation();
  const { page, card } = useRoles();
  const { home, state, reload } = useProperty(params);
  const saved = useSavedHome(home);
  // The listing id counts just for a project listing. For other homes null is passed, even if the
  // params carry such an id.
  const isContacted = useSuiteSelector(({ flatState }) =>
    isPropertyStateContacted(flatState, params.id, params.isProjectListing ? params.projectListingId : null),
  );
  // The first name that isn't empty wins. It also decides below whether enough is known to draw
  // the page.
  const title = wordOf(home.pg_name) || wordOf(home.name) || wordOf(home.title);
  const url = getShareUrl(home, SOURCE);

  // Stands below all hooks, since they must run in the same order at each render, also when a home
  // turns out to be gone after it was shown.
  if (state === 'gone')
    return (
      <Screen testID="property" title={title}>
        <Notice
          buttonTitle="Go back"
          onPress={() => backPress(navigation)}
          text="It may have been sold or let, or its seller has taken it back."
          title="This home is no longer available"
        />
      </Screen>
    );

  // Each button depends on its own data: no link, no share button, and no heart while
  // `useSavedHome` gives nothing. The pause of a second on sharing keeps a double press from
  // opening the share sheet twice.
  const renderButtons = () => (
    <View style={styles.buttons}>
      {url !== '' && (
        <PressArea
          accessibilityLabel="Share this home"
          debounceTime={1000}
          hitSlop={10}
          onPress={() => {
            // Somebody who shares nothing after all has done nothing wrong.
            share({ title, message: title, url }).catch(() => {});
          }}
          testID="propertyShare"
        >
          <Share2 color={COLORS.black2} size={22} />
        </PressArea>
      )}
      {saved && (
        <PressArea
          accessibilityLabel={saved.isSaved ? 'Remove from saved homes' : 'Save this home'}
          accessibilityState={{ selected: saved.isSaved }}
          hitSlop={10}
          onPress={saved.toggle}
          testID="propertySave"
        >
          <Heart color={COLORS.purple} fill={saved.isSaved ? COLORS.purple : 'none'} size={22} />
        </PressArea>
      )}
    </View>
  );

  // A title is enough to show the page, so a home opened from a list needn't wait behind a
  // full-screen loader. If loading fails, a known home keeps its content and gets a notice with a
  // retry, while an unknown one gets the failure view of `Screen`.
  const isKnown = state === 'here' || Boolean(title);
  // Pictures and sellers count as loading until the state is "here", so after a failure they don't
  // claim that a home has none. The facts stop at "failed", or their grey bars would promise
  // something that isn't coming. More homes wait for "here", which keeps their requests behind the
  // details, and if that section fails it draws nothing and leaves the page as it is.
  return (
    <Screen
      contentStyle={[styles.content, { backgroundColor: page }]}
      failed={!isKnown && state === 'failed' && reload}
      footer={
        isKnown && (
          <View style={[styles.footer, { backgroundColor: card }]}>
            <PrimaryButton
              onPress={() => contactSeller({ home, source: SOURCE })}
              testID="propertyContact"
              title={isContacted ? 'View contact' : getContactButtonTitle(home)}
            />
          </View>
        )
      }
      headerRight={renderButtons()}
      loading={!isKnown && state === 'partly'}
      testID="property"
      title={title}
    >
      <PropertyPictures home={home} isLoading={state !== 'here'} />
      <PropertyHead home={home} />
      {state === 'failed' && (
        <Notice
          onPress={reload}
          text="Check your connection and try again."
          title="The details didn’t load"
        />
      )}
      <PropertyFacts home={home} isLoading={state === 'partly'} />
      <PropertyPlace home={home} params={params} />
      <PropertySellers home={home} isLoading={state !== 'here'} />
      {state === 'here' && (
        <Section name="More homes" renderFailure={() => null} waitsWithHeight={300}>
          {() => <MoreHomes home={params} />}
        </Section>
      )}
    </Screen>
  );
};

/** A home's own page. */
export const PropertyScreen = ({ route: { params } }: { route: { params: PropertyParams } }) => (
  // Another home is another page: a late answer for the one before doesn't reach it.
  <PropertyPage
    key={getPropertyKey(params.type, params.id, params.isProjectListing, params.projectListingId)}
    params={params}
  />
);

/**
 * The shadow has a negative vertical offset, so it falls upwards onto the content that scrolls
 * behind the footer.
 */
const styles = StyleSheet.create({
  content: { gap: 10 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingLeft: 12, paddingRight: 16 },
  footer: { padding: 12, boxShadow: '0px -1px 6px rgba(0, 0, 0, 0.1)' },
});
