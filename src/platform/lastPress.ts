/** The middle of the `Touchable` that was pressed last, in points from the top of the window. */
export const lastPress: { y?: number } = {};
