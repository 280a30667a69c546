/*
 * Runs the projects page against a started store with the seller's slices and epics, and checks
 * parseNewProjectListings by itself. The first test follows both what is on the screen and which
 * requests went out, the second how names, titles, pictures and prices are chosen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { syncNewProjects } from '../../shared/generalActions';
import { appDataEpics } from '../../shell/appDataEpics';
import { sellerSlices } from '../../slices';
import { leadsEpics } from '../leadsEpics';
import { NewProjectsPage } from './NewProjectsPage';
import { parseNewProjectListings } from './parseNewProjectListings';

const open = async () => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...leadsEpics, ...appDataEpics],
    person: 'vikram-shetty',
  });
  renderWith(store, NewProjectsPage);
  await settle();
  // Boils the project requests down to category and page, as in '2/1' for the first commercial
  // page; other requests don't match and drop out.
  const asked = () =>
    store.sent.flatMap(
      ({ url }) =>
        /seller\/projects\?property_category_id=(\d).*&page=(\d)/.exec(url)?.slice(1).join('/') ?? [],
    );
  return { ...store, asked };
};

test('a builder sees homes apart from commercial projects, and a sync renews what was seen', async () => {
  const { send, asked } = await open();
  expect(screen.getByText('Palm Heights')).toBeTruthy();
  // The sync comes before the commercial pill is pressed, while only the residential list has been
  // opened.
  await act(() => send(syncNewProjects()));
  await settle();
  fireEvent.press(screen.getByTestId('pill-Commercial'));
  await settle();
  expect(screen.queryByText('Palm Heights')).toBeNull();
  expect(screen.getByTestId('noNewProjects')).toBeTruthy();
  // Residential is asked for on opening and again by the sync, commercial once when its pill is
  // pressed. A second '2/1' would mean that the sync had also fetched a list nobody had seen.
  expect(asked()).toEqual(['1/1', '1/1', '2/1']);
});

/**
 * The name has spaces around it so that the trimming shows.
 */
const project = (id: number, more: object = {}) => ({
  id,
  name: ' Palm Heights ',
  status: 'ACTIVE',
  ...more,
});

test('a commercial project is named by its kinds, and one that isn’t live any more is left out', () => {
  const gallery = { gallery_images: ['first.webp', 'second.webp'] };
  // Project 2 isn't live, so the second row is project 3.
  const [own, other] = parseNewProjectListings(
    [
      project(1, { ...gallery, property_types: ['Office', 'Shop'], min_formatted_price: '90 L' }),
      project(2, { status: 'INACTIVE' }),
      project(3, {
        ...gallery,
        thumb_image_url: 'thumb.webp',
        sellers_info: [{ min_fromatted_price: '1 Cr', max_fromatted_price: '2 Cr' }],
        min_formatted_price: '90 L',
      }),
    ],
    { isCommercial: true },
  );
  expect(own).toMatchObject({ name: 'Palm Heights', title: 'Office,Shop', imageUrl: 'first.webp' });
  expect(own).toMatchObject({ min_formatted_price: '90 L' });
  // Project 3 has both a thumbnail and a gallery, and both a seller's price and its own; the first
  // of each pair wins.
  expect(other).toMatchObject({ id: 3, imageUrl: 'thumb.webp', min_formatted_price: '1 Cr' });
});
