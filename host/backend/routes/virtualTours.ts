/*
 * Serves one HTML page, a room of four pictures that turns as the pointer drags. Both routes send
 * it without reading their parameters, so every project and listing shows the same room. The only
 * state is the angle, which lives in the page’s own script and starts anew with each load.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import { addressOf } from '../addressOf';

/**
 * Picture names, one for each wall. There must be four, as each is turned by its index times 90
 * degrees: 0, 90, 180 and 270. A wall is 120vmax wide and stands 60vmax from the middle, so
 * neighbours meet at the corners. The script moves the room forward by 60vmax, the same as the
 * perspective, which puts the viewer in the middle. Dragging 100 pixels turns the room by 25
 * degrees.
 */
const WALLS = ['painting', 'kitchen', 'balcony', 'keysHandedOver'] as const;

/** A room that turns with the finger. */
const room = (c: Context) =>
  html`<!doctype html>
    <html lang="en-IN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>3D tour</title>
      <style>
        body {
          height: 100vh;
          margin: 0;
          overflow: hidden;
          background: #2b2b33;
          perspective: 60vmax;
          touch-action: none;
          cursor: grab;
        }
        #room {
          position: absolute;
          inset: 0;
          transform-style: preserve-3d;
        }
        img {
          position: absolute;
          top: calc(50% - 45vmax);
          left: calc(50% - 60vmax);
          width: 120vmax;
          height: 90vmax;
          object-fit: cover;
          backface-visibility: hidden;
          pointer-events: none;
        }
        p {
          position: absolute;
          bottom: 24px;
          width: 100%;
          margin: 0;
          color: #fff;
          font: 16px system-ui;
          text-align: center;
          text-shadow: 0 0 4px #000;
          pointer-events: none;
        }
      </style>
      <div id="room">
        ${WALLS.map(
          (name, index) =>
            html`<img
              src="${addressOf(c, `pictures/news/${name}.webp`)}"
              alt=""
              style="transform: rotateY(${index * 90}deg) translateZ(-60vmax)"
            />`,
        )}
      </div>
      <p>Drag to look around</p>
      <script>
        const room = document.getElementById('room');
        let angle = 0;
        const turn = (by) => {
          angle += by;
          room.style.transform = 'translateZ(60vmax) rotateY(' + angle + 'deg)';
        };
        turn(-20);
        addEventListener('pointermove', ({ buttons, movementX }) => buttons && turn(-movementX / 4));
      </script>
    </html>`;

/** Tours of projects and of single homes. All of them lead through the same room. */
export const virtualTours = () =>
  new Hono()
    .get('/virtual-tour/openspace/:project/:entry', (c) => c.html(room(c)))
    .get('/listing-preview/:id', (c) => c.html(room(c)));
