/*
 * Lays out a project's page: photos and basic facts on top, then details and enquiries as two
 * parts of one scroll view, with a full picture viewer beside it. All texts are worked out from
 * the project record at each render. The state kept here is the index of the opened photo, which
 * links the photo strip to the viewer. The enquiries and their count are both asked for with the
 * same value.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardPictures } from '@tavreno/common/domain/listings/card/CardPictures';
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PictureViewer } from '@tavreno/common/ui/pictureViewer/PictureViewer';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import type { AskedEnquiries } from '../../leads/leadActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { inCardSize } from '../card/listingNames';
import type { ListingRecord } from '../ListingRecord';
import { newProjectTexts, type NewProjectRecord } from '../propertyMaps/newProjectTexts';
import { amenitiesOf } from './amenities';
import { AmenitiesSection } from './AmenitiesSection';
import { CollapsingScrollView } from './CollapsingPage';
import { getProjectDetailItem } from './detailItems';
import { DetailRows } from './DetailRows';
import { ListingBasicInfoCard } from './ListingBasicInfoCard';
import { ListingDetailHeaderBar } from './ListingDetailHeaderBar';
import { ListingDetailScrollView } from './ListingDetailScrollView';
import { ListingEnquiries, useEnquiriesCount } from './ListingEnquiries';
import { ProjectConfigurations } from './ProjectConfigurations';

const { PROJECT_TITLE_CAPITALISED, SOCIETY_TITLE_CAPITALISED } = SELLER_CONSTANTS;
const PHOTO_HEIGHT = 200;

/**
 * Gives a project the same four parts as the basic info of a listing, so that both can use one
 * card. The title goes through wordOf, the rest through the project's own text helpers.
 */
const infoOf = (project: NewProjectRecord) => ({
  title: wordOf(project.name),
  price: newProjectTexts.getPrice(project),
  facts: [newProjectTexts.getTitleInfo(project), newProjectTexts.getsqftInfo(project)],
  address: newProjectTexts.getAddressInfo(project),
});

/**
 * Reads the image records into pictures with a source and a caption.
 */
const photosOf = ({ images }: ListingRecord) =>
  recordsIn(images).flatMap(({ absolute_url: address, caption }) => {
    const source = inCardSize(textOf(address));
    // An image without a usable address is left out here, before any index is given, so the strip
    // and the viewer count the same photos.
    return source ? [{ source, caption: textOf(caption) }] : [];
  });

interface ProjectPageProps {
  project: ListingRecord;
  type: string;
  asked: AskedEnquiries;
  /**
   * Given only when the last load failed; the header bar gets it as it is.
   */
  onPressReSync?: () => void;
}

/** A builder’s project: photos, facts, what can be had there, and who has asked. */
export const ProjectPage = ({ project, type, asked, onPressReSync }: ProjectPageProps) => {
  // An index into photos. The first photo is 0, so whether the viewer is open must be tested
  // against undefined and not by truthiness.
  const [opened, setOpened] = useState<number>();
  const leadsCount = useEnquiriesCount(asked);
  // One list feeds both the strip and the viewer. Filtering or sorting it for just one of them
  // would open the wrong photo.
  const photos = photosOf(project);
  // A commercial project has all its amenities under flat and none under society. Each section is
  // drawn only when its list has entries, so no heading stands alone.
  const { flat, society } = amenitiesOf(project);
  return (
    <Screen header={null} scroll={false} testID="ownProject">
      <ListingDetailScrollView
        details={
          <CollapsingScrollView>
            <View style={styles.page}>
              <DetailRows items={getProjectDetailItem(project, type)} />
              <ProjectConfigurations project={project} />
              {society.length > 0 && (
                <AmenitiesSection amenityType={SOCIETY_TITLE_CAPITALISED} availableAmenities={society} />
              )}
              {flat.length > 0 && (
                <AmenitiesSection amenityType={PROJECT_TITLE_CAPITALISED} availableAmenities={flat} />
              )}
            </View>
          </CollapsingScrollView>
        }
        header={<ListingDetailHeaderBar onPressReSync={onPressReSync} />}
        leads={<ListingEnquiries asked={asked} />}
        leadsCount={leadsCount}
        topHeaderContent={
          <>
            <CardPictures
              height={PHOTO_HEIGHT}
              onPress={setOpened}
              pictures={photos.map(({ source: src, caption }) => ({ src, caption: caption || null }))}
            />
            <ListingBasicInfoCard info={infoOf(project as NewProjectRecord)} />
          </>
        }
      />
      <PictureViewer
        onClose={() => setOpened(undefined)}
        pictures={photos}
        start={opened}
        visible={opened !== undefined}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({ page: { rowGap: 12, padding: 16 } });
