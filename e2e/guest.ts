import type { Page } from 'playwright-core';

/** What a guest does on the way to the room, by the names that a screen reader says. */
export function guestOn(page: Page) {
  const button = (name: string | RegExp) => page.getByRole('button', { name }).first();

  const guest = {
    button,
    async enter(url: string) {
      await page.goto(url);
      await button('Skip').click();
      await button('Continue with email').click();
    },
    async signIn(email = 'guest@example.com', password = 'Guest-2027') {
      await page.getByRole('textbox', { name: 'Email' }).fill(email);
      await page.getByRole('textbox', { name: 'Password' }).fill(password);
      await button('Login').click();
    },
    /** On the brand's two wheels. */
    async chooseHotel(name = 'Solvera Harbour', country = 'Italy') {
      await button(country).click();
      await button(new RegExp(name)).click();
    },
    /** In the lobby, while no hotel is open there. */
    async findHotel(name = 'Solvera Harbour') {
      await button('Search hotel partners').click();
      await button(new RegExp(name)).click();
    },
    async pair(code = '4321') {
      await button('Pair to room').click();
      await page.getByRole('textbox', { name: 'Pairing code' }).fill(code);
      await button('Connect to room').click();
    },
    /** A lamp's tile once it shows that the lamp is so. */
    lamp: (name: string, state: 'On' | 'Off') => button(`${name}, ${state}`),
    async openLights() {
      await button('Lights').click();
      await button(/^Ceiling/).waitFor();
    },
    async reachTheRoom(url: string) {
      await guest.enter(url);
      await guest.signIn();
      await guest.chooseHotel();
      await guest.pair();
      await guest.openLights();
    },
  };
  return guest;
}
