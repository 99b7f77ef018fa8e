/** A typeface by name. Phones carry the files inside the app (app.json); the system's face draws what a file lacks. */
export const face = (name: string) => name;
