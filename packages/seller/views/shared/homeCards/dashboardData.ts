/*
 * Holds the fixed testimonials that HomeTestimonials hands to the row, which shows them in the
 * order written here. They stand newest first, and nothing sorts them: time is plain text that the
 * card prints as it is, so a new entry belongs at the top. Each key must be unique, as the list
 * tells its cards apart by it. The number in a key is not tied to the picture: owner-7 uses the
 * picture owner2, and several pictures serve two entries. Only owner-3 names somebody who served
 * them, so only that card gets the extra row.
 */
import type { Testimonial } from './Testimonial';

/**
 * Shared by eight of the ten entries, so a new wording here changes them all; the other two spell
 * out their own package. The card prints it after the city, as in "Chennai · Premium +", and
 * nothing in the row compares or looks it up, so it is display text only.
 */
const PREMIUM_PLUS = 'Premium +';

/** What owners say on the home of others. */
export const dashboardData: readonly Testimonial[] = [
  {
    key: 'owner-1',
    ownerName: 'Lakshmi Narayanan',
    ownerCity: 'Chennai',
    description:
      'My flat in Adyar was let within nine days. The new tenants were the fourth family who came.',
    packageName: PREMIUM_PLUS,
    avatarKey: 'owner1',
    time: 'March 04, 2026',
    stars: 5,
  },
  {
    key: 'owner-2',
    ownerName: 'Harish Kulkarni',
    ownerCity: 'Pune',
    description:
      'I had tried it on my own for two months. With the package I had calls every day, and none of brokers.',
    packageName: PREMIUM_PLUS,
    avatarKey: 'owner2',
    time: 'February 18, 2026',
    stars: 5,
  },
  {
    key: 'owner-3',
    ownerName: 'Imran Qureshi',
    ownerCity: 'Hyderabad',
    description:
      'I live in Dubai and couldn’t show the flat myself. Somebody arranged all visits and told me after each one.',
    packageName: 'Assist +',
    avatarKey: 'owner3',
    rmName: 'Divya Menon',
    rmAvatarKey: 'owner4',
    time: 'February 02, 2026',
    stars: 5,
  },
  {
    key: 'owner-4',
    ownerName: 'Sunita Agarwal',
    ownerCity: 'Jaipur',
    description:
      'Better photos made the difference. The buyer said that mine was the only home she could picture.',
    packageName: PREMIUM_PLUS,
    avatarKey: 'owner4',
    time: 'January 21, 2026',
    stars: 5,
  },
  {
    key: 'owner-5',
    ownerName: 'Mohan Shenoy',
    ownerCity: 'Bengaluru',
    description: 'Sold at my price, without a broker’s fee. I had two offers in the same week.',
    packageName: PREMIUM_PLUS,
    avatarKey: 'owner5',
    time: 'January 09, 2026',
    stars: 5,
  },
  {
    key: 'owner-6',
    ownerName: 'Farida Contractor',
    ownerCity: 'Mumbai',
    description: 'The enquiries were serious. I spoke to five people, three came to see it, one signed.',
    packageName: PREMIUM_PLUS,
    avatarKey: 'owner6',
    time: 'December 15, 2025',
    stars: 5,
  },
  {
    key: 'owner-7',
    ownerName: 'Ankit Bansal',
    ownerCity: 'Gurugram',
    description: 'I began with the smallest package to see how it goes. It was all that I needed.',
    packageName: 'Basic',
    avatarKey: 'owner2',
    time: 'December 03, 2025',
    stars: 5,
  },
  {
    key: 'owner-8',
    ownerName: 'Rekha Chatterjee',
    ownerCity: 'Kolkata',
    description:
      'My mother’s house stood empty for a year. Now a young family lives there, and the garden is green again.',
    packageName: PREMIUM_PLUS,
    avatarKey: 'owner1',
    time: 'November 20, 2025',
    stars: 5,
  },
  {
    key: 'owner-9',
    ownerName: 'Dinesh Patel',
    ownerCity: 'Ahmedabad',
    description:
      'I could see how many people had looked at my listing, and what they asked for. That helped with the price.',
    packageName: PREMIUM_PLUS,
    avatarKey: 'owner3',
    time: 'November 06, 2025',
    stars: 5,
  },
  {
    key: 'owner-10',
    ownerName: 'Gurpreet Gill',
    ownerCity: 'Chandigarh',
    description: 'Posted on a Sunday, let by the next one. I would do it the same way again.',
    packageName: PREMIUM_PLUS,
    avatarKey: 'owner5',
    time: 'October 27, 2025',
    stars: 5,
  },
];
