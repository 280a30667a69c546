/*
 * Lets the broker find a project to pin, by place or by name. The place lives in the store and the
 * typed name in local state. A change of place fetches new recommendations, and typing swaps these
 * for search results. A recommendation can be pinned as it is, while a search result first has to
 * be read in full; both then go through `usePinProject`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UnderlinedInput } from '../../UploadProperty/fields/inputs/UnderlinedInput';
import { getPinningPlace } from './getPinningPlace';
import {
  fetchRecommendedProjects,
  readPinningProject,
  setHasSelectedPreferredLocation,
  setSelectedNpPinningCity,
  setSelectedNpPinningLocality,
} from './pinningActions';
import { PinningLocationPickers } from './PinningLocationPickers';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import { ProjectSearchResults } from './ProjectSearchResults';
import { RecommendedProjects } from './RecommendedProjects';
import { usePinningPackage } from './usePinningPackage';
import { usePinProject } from './usePinProject';

const { CHOOSE_PROJECT, PROJECT_NAME_PLACEHOLDER } = PINNING_TEXTS;

/** A new project to put first: one of the city’s, or by its name. */
export const SearchProjectScreen = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { opportunityId } = usePinningPackage();
  // `polygonUuid` is the locality's if there is one, else the city's. Recommendations follow it,
  // but the search by name uses the city alone, so choosing a locality doesn't narrow the results.
  const { city, locality, polygonUuid } = useSellerSelector(getPinningPlace);
  const pin = usePinProject();
  const [name, setName] = useState('');
  // Spaces alone count as nothing typed and leave the recommendations in view.
  const typed = name.trim();
  // Runs on opening too, which is what fills the section below and the screen behind its link to
  // see all.
  useEffect(() => {
    dispatch(fetchRecommendedProjects({ polygonUuid }));
  }, [dispatch, polygonUuid]);

  const choose = async (project: FoundPlace): Promise<void> => {
    try {
      const read = await createPromiseDispatch(readPinningProject, dispatch, { project });
      // Reading takes time, and the broker may have gone elsewhere meanwhile; a late answer must
      // not pin from a screen that is no longer in front.
      if (navigation.isFocused()) pin(read);
    } catch (error) {
      // A dropped request is an expected end and needs no notice. Other errors are thrown on
      // instead of being hidden here.
      if (!(error instanceof RequestDropped)) throw error;
    }
  };

  return (
    <Screen testID="searchProject" title={CHOOSE_PROJECT}>
      <View style={styles.fields}>
        <PinningLocationPickers
          city={city}
          locality={locality}
          onCitySelected={(place) => {
            // Marks the place as the broker's own choice, which keeps a later answer about the
            // latest pinning from replacing it.
            dispatch(setHasSelectedPreferredLocation(true));
            dispatch(setSelectedNpPinningCity(place));
          }}
          onLocalitySelected={(place) => {
            // A locality alone counts as a choice too, even if the city is still the default.
            dispatch(setHasSelectedPreferredLocation(true));
            dispatch(setSelectedNpPinningLocality(place));
          }}
        />
        <UnderlinedInput
          floatingPlaceholder={PROJECT_NAME_PLACEHOLDER}
          onChangeText={setName}
          testID="projectName"
          value={name}
        />
      </View>
      {typed ? (
        <ProjectSearchResults
          key={city.uuid}
          cityUuid={city.uuid}
          onResultPress={(project) => void choose(project)}
          opportunityId={opportunityId}
          query={typed}
        />
      ) : (
        <RecommendedProjects
          horizontal
          onSeeAllPress={() => navigation.navigate('RECOMMENDED_PINNING_PROJECTS')}
        />
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({ fields: { paddingHorizontal: 16, paddingTop: 8 } });
