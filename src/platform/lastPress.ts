/** The middle of the control that the user pressed last, in points from the top of the window. */
export const lastPress: { y?: number } = {};
