// Phones have the icon fonts inside the app (app.json).
export {};
