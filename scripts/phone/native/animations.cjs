/** A value that animations share with the app. Here it changes at once or, if animated, never. */
class SharedValue {
  REANIMATED_MAGIC_KEY = true; // marks a native object, which is passed on as it is
  #value;
  constructor(value) {
    this.#value = value;
  }
  get value() {
    return this.#value;
  }
  set value(value) {
    if (!value?.__isAnimationDefinition) this.#value = value;
  }
  get = () => this.#value;
  set = (value) => {
    this.value = typeof value === 'function' ? value(this.#value) : value;
  };
  modify = this.set;
}

/** Animations run on a thread of their own, for which every value is packed. Here none runs. */
const animations = {
  getStaticFeatureFlag: () => false,
  createShareable: (_thread, value) => new SharedValue(value),
  createSerializableNull: () => null,
  createSerializableUndefined: () => undefined,
};
const pack = (value) => value ?? {};
const animationModule = new Proxy(animations, { get: (known, name) => known[name] ?? pack });

module.exports = animationModule;
