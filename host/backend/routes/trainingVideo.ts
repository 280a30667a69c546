/*
 * Tells the app whether to show the video about posting and where it is, and makes that video from
 * still pictures on request. The choice `trainingVideo` decides on both the showing and the
 * address.
 */
import path from 'node:path';
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import type { State } from '../state';

export const choices: ChoiceTable = {
  trainingVideo: {
    title: 'A broker’s video about posting',
    options: { '': 'isn’t shown', shown: 'is shown', missing: 'is shown, but can’t be played' },
  },
};

/**
 * The order here is the order in which `pictureVideo` receives the pictures.
 */
const PICTURES = ['floorPlan', 'kitchen', 'balcony', 'selling'].map((name) =>
  path.join(__dirname, `../data/pictures/news/${name}.webp`),
);

/** Teaches brokers how to post a property. */
export const trainingVideo = (state: State) =>
  new Hono()
    .get('/supply/api/v1/training-video', (c) => {
      const choice = state.choice('trainingVideo');
      // No route here serves `nowhere.webm`, which is what makes the video fail to play.
      const file = choice === 'missing' ? 'nowhere' : 'posting';
      return c.json({ data: { show_video: choice !== '', video_url: addressOf(c, `videos/${file}.webm`) } });
    })
    .get('/videos/posting.webm', async (c) => {
      // Nobody but this call needs the library that draws.
      const { pictureVideo } = await import('../pictureVideo');
      // The video is made anew for each request; nothing is kept here.
      return c.body(new Uint8Array(await pictureVideo(PICTURES)), 200, { 'content-type': 'video/webm' });
    });
