import avatarDefaultFemale0 from '#/images/Avatars/avatarDefaultFemale0.svg';
import avatarDefaultFemale20 from '#/images/Avatars/avatarDefaultFemale20.svg';
import avatarDefaultFemale40 from '#/images/Avatars/avatarDefaultFemale40.svg';
import avatarDefaultFemale60 from '#/images/Avatars/avatarDefaultFemale60.svg';
import avatarDefaultFemale80 from '#/images/Avatars/avatarDefaultFemale80.svg';
import avatarDefaultMale0 from '#/images/Avatars/avatarDefaultMale0.svg';
import avatarDefaultMale20 from '#/images/Avatars/avatarDefaultMale20.svg';
import avatarDefaultMale40 from '#/images/Avatars/avatarDefaultMale40.svg';
import avatarDefaultMale60 from '#/images/Avatars/avatarDefaultMale60.svg';
import avatarDefaultMale80 from '#/images/Avatars/avatarDefaultMale80.svg';
import avatarFemale1 from '#/images/Avatars/avatarFemale1.svg';
import avatarFemale2 from '#/images/Avatars/avatarFemale2.svg';
import avatarFemale3 from '#/images/Avatars/avatarFemale3.svg';
import avatarFemale4 from '#/images/Avatars/avatarFemale4.svg';
import avatarFemale5 from '#/images/Avatars/avatarFemale5.svg';
import avatarFemale6 from '#/images/Avatars/avatarFemale6.svg';
import avatarFemale7 from '#/images/Avatars/avatarFemale7.svg';
import avatarFemale8 from '#/images/Avatars/avatarFemale8.svg';
import avatarFemale9 from '#/images/Avatars/avatarFemale9.svg';
import avatarFemale10 from '#/images/Avatars/avatarFemale10.svg';
import avatarFemale11 from '#/images/Avatars/avatarFemale11.svg';
import avatarFemale12 from '#/images/Avatars/avatarFemale12.svg';
import avatarFemale13 from '#/images/Avatars/avatarFemale13.svg';
import avatarFemale14 from '#/images/Avatars/avatarFemale14.svg';
import avatarFemale15 from '#/images/Avatars/avatarFemale15.svg';
import avatarFemale16 from '#/images/Avatars/avatarFemale16.svg';
import avatarFemale17 from '#/images/Avatars/avatarFemale17.svg';
import avatarFemale18 from '#/images/Avatars/avatarFemale18.svg';
import avatarFemale19 from '#/images/Avatars/avatarFemale19.svg';
import avatarFemale20 from '#/images/Avatars/avatarFemale20.svg';
import avatarFemale21 from '#/images/Avatars/avatarFemale21.svg';
import avatarFemale22 from '#/images/Avatars/avatarFemale22.svg';
import avatarFemale23 from '#/images/Avatars/avatarFemale23.svg';
import avatarFemale24 from '#/images/Avatars/avatarFemale24.svg';
import avatarFemale25 from '#/images/Avatars/avatarFemale25.svg';
import avatarFemale26 from '#/images/Avatars/avatarFemale26.svg';
import avatarFemale27 from '#/images/Avatars/avatarFemale27.svg';
import avatarFemale28 from '#/images/Avatars/avatarFemale28.svg';
import avatarFemale29 from '#/images/Avatars/avatarFemale29.svg';
import avatarFemale30 from '#/images/Avatars/avatarFemale30.svg';
import avatarFemale31 from '#/images/Avatars/avatarFemale31.svg';
import avatarFemale32 from '#/images/Avatars/avatarFemale32.svg';
import avatarFemale33 from '#/images/Avatars/avatarFemale33.svg';
import avatarFemale34 from '#/images/Avatars/avatarFemale34.svg';
import avatarFemale35 from '#/images/Avatars/avatarFemale35.svg';
import avatarFemale36 from '#/images/Avatars/avatarFemale36.svg';
import avatarFemale37 from '#/images/Avatars/avatarFemale37.svg';
import avatarFemale38 from '#/images/Avatars/avatarFemale38.svg';
import avatarFemale39 from '#/images/Avatars/avatarFemale39.svg';
import avatarFemale40 from '#/images/Avatars/avatarFemale40.svg';
import avatarFemale41 from '#/images/Avatars/avatarFemale41.svg';
import avatarFemale42 from '#/images/Avatars/avatarFemale42.svg';
import avatarFemale43 from '#/images/Avatars/avatarFemale43.svg';
import avatarFemale44 from '#/images/Avatars/avatarFemale44.svg';
import avatarFemale45 from '#/images/Avatars/avatarFemale45.svg';
import avatarFemale46 from '#/images/Avatars/avatarFemale46.svg';
import avatarFemale47 from '#/images/Avatars/avatarFemale47.svg';
import avatarFemale48 from '#/images/Avatars/avatarFemale48.svg';
import avatarFemale49 from '#/images/Avatars/avatarFemale49.svg';
import avatarFemale50 from '#/images/Avatars/avatarFemale50.svg';
import avatarMale1 from '#/images/Avatars/avatarMale1.svg';
import avatarMale2 from '#/images/Avatars/avatarMale2.svg';
import avatarMale3 from '#/images/Avatars/avatarMale3.svg';
import avatarMale4 from '#/images/Avatars/avatarMale4.svg';
import avatarMale5 from '#/images/Avatars/avatarMale5.svg';
import avatarMale6 from '#/images/Avatars/avatarMale6.svg';
import avatarMale7 from '#/images/Avatars/avatarMale7.svg';
import avatarMale8 from '#/images/Avatars/avatarMale8.svg';
import avatarMale9 from '#/images/Avatars/avatarMale9.svg';
import avatarMale10 from '#/images/Avatars/avatarMale10.svg';
import avatarMale11 from '#/images/Avatars/avatarMale11.svg';
import avatarMale12 from '#/images/Avatars/avatarMale12.svg';
import avatarMale13 from '#/images/Avatars/avatarMale13.svg';
import avatarMale14 from '#/images/Avatars/avatarMale14.svg';
import avatarMale15 from '#/images/Avatars/avatarMale15.svg';
import avatarMale16 from '#/images/Avatars/avatarMale16.svg';
import avatarMale17 from '#/images/Avatars/avatarMale17.svg';
import avatarMale18 from '#/images/Avatars/avatarMale18.svg';
import avatarMale19 from '#/images/Avatars/avatarMale19.svg';
import avatarMale20 from '#/images/Avatars/avatarMale20.svg';
import avatarMale21 from '#/images/Avatars/avatarMale21.svg';
import avatarMale22 from '#/images/Avatars/avatarMale22.svg';
import avatarMale23 from '#/images/Avatars/avatarMale23.svg';
import avatarMale24 from '#/images/Avatars/avatarMale24.svg';
import avatarMale25 from '#/images/Avatars/avatarMale25.svg';
import avatarMale26 from '#/images/Avatars/avatarMale26.svg';
import avatarMale27 from '#/images/Avatars/avatarMale27.svg';
import avatarMale28 from '#/images/Avatars/avatarMale28.svg';
import avatarMale29 from '#/images/Avatars/avatarMale29.svg';
import avatarMale30 from '#/images/Avatars/avatarMale30.svg';
import avatarMale31 from '#/images/Avatars/avatarMale31.svg';
import avatarMale32 from '#/images/Avatars/avatarMale32.svg';
import avatarMale33 from '#/images/Avatars/avatarMale33.svg';
import avatarMale34 from '#/images/Avatars/avatarMale34.svg';
import avatarMale35 from '#/images/Avatars/avatarMale35.svg';
import avatarMale36 from '#/images/Avatars/avatarMale36.svg';
import avatarMale37 from '#/images/Avatars/avatarMale37.svg';
import avatarMale38 from '#/images/Avatars/avatarMale38.svg';
import avatarMale39 from '#/images/Avatars/avatarMale39.svg';
import avatarMale40 from '#/images/Avatars/avatarMale40.svg';
import avatarMale41 from '#/images/Avatars/avatarMale41.svg';
import avatarMale42 from '#/images/Avatars/avatarMale42.svg';
import avatarMale43 from '#/images/Avatars/avatarMale43.svg';
import avatarMale44 from '#/images/Avatars/avatarMale44.svg';
import avatarMale45 from '#/images/Avatars/avatarMale45.svg';
import avatarMale46 from '#/images/Avatars/avatarMale46.svg';
import avatarMale47 from '#/images/Avatars/avatarMale47.svg';
import avatarMale48 from '#/images/Avatars/avatarMale48.svg';
import avatarMale49 from '#/images/Avatars/avatarMale49.svg';
import avatarMale50 from '#/images/Avatars/avatarMale50.svg';

/** The avatars that a guest can choose. */
export const avatars = {
  avatarDefaultMale0,
  avatarDefaultMale20,
  avatarDefaultMale40,
  avatarDefaultMale60,
  avatarDefaultMale80,
  avatarMale1,
  avatarMale2,
  avatarMale3,
  avatarMale4,
  avatarMale5,
  avatarMale6,
  avatarMale7,
  avatarMale8,
  avatarMale9,
  avatarMale10,
  avatarMale11,
  avatarMale12,
  avatarMale13,
  avatarMale14,
  avatarMale15,
  avatarMale16,
  avatarMale17,
  avatarMale18,
  avatarMale19,
  avatarMale20,
  avatarMale21,
  avatarMale22,
  avatarMale23,
  avatarMale24,
  avatarMale25,
  avatarMale26,
  avatarMale27,
  avatarMale28,
  avatarMale29,
  avatarMale30,
  avatarMale31,
  avatarMale32,
  avatarMale33,
  avatarMale34,
  avatarMale35,
  avatarMale36,
  avatarMale37,
  avatarMale38,
  avatarMale39,
  avatarMale40,
  avatarMale41,
  avatarMale42,
  avatarMale43,
  avatarMale44,
  avatarMale45,
  avatarMale46,
  avatarMale47,
  avatarMale48,
  avatarMale49,
  avatarMale50,
  avatarDefaultFemale0,
  avatarDefaultFemale20,
  avatarDefaultFemale40,
  avatarDefaultFemale60,
  avatarDefaultFemale80,
  avatarFemale1,
  avatarFemale2,
  avatarFemale3,
  avatarFemale4,
  avatarFemale5,
  avatarFemale6,
  avatarFemale7,
  avatarFemale8,
  avatarFemale9,
  avatarFemale10,
  avatarFemale11,
  avatarFemale12,
  avatarFemale13,
  avatarFemale14,
  avatarFemale15,
  avatarFemale16,
  avatarFemale17,
  avatarFemale18,
  avatarFemale19,
  avatarFemale20,
  avatarFemale21,
  avatarFemale22,
  avatarFemale23,
  avatarFemale24,
  avatarFemale25,
  avatarFemale26,
  avatarFemale27,
  avatarFemale28,
  avatarFemale29,
  avatarFemale30,
  avatarFemale31,
  avatarFemale32,
  avatarFemale33,
  avatarFemale34,
  avatarFemale35,
  avatarFemale36,
  avatarFemale37,
  avatarFemale38,
  avatarFemale39,
  avatarFemale40,
  avatarFemale41,
  avatarFemale42,
  avatarFemale43,
  avatarFemale44,
  avatarFemale45,
  avatarFemale46,
  avatarFemale47,
  avatarFemale48,
  avatarFemale49,
  avatarFemale50,
};
