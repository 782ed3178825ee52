const FRAMES_PER_SECOND = 60;
/** Springs have no fixed length. */
const SPRING_MS = 500;

/** React Native's own native animations, which take their time and can be stopped. */
module.exports = function createAnimated() {
  const ends = new Map();
  return {
    startAnimatingNode(id, _node, { frames, iterations = 1 }, done) {
      const duration = frames ? (frames.length * 1000) / FRAMES_PER_SECOND : SPRING_MS;
      const isEndless = iterations === -1;
      const timer = isEndless ? undefined : setTimeout(() => end(true), duration * iterations);
      function end(finished) {
        clearTimeout(timer);
        ends.delete(id);
        done({ finished });
      }
      ends.set(id, end);
    },
    stopAnimation(id) {
      setTimeout(() => ends.get(id)?.(false));
    },
  };
};
