import avatarDefaultFemale0 from '#/images/Avatars/avatarDefaultFemale0.png';
import avatarDefaultFemale20 from '#/images/Avatars/avatarDefaultFemale20.png';
import avatarDefaultFemale40 from '#/images/Avatars/avatarDefaultFemale40.png';
import avatarDefaultFemale60 from '#/images/Avatars/avatarDefaultFemale60.png';
import avatarDefaultFemale80 from '#/images/Avatars/avatarDefaultFemale80.png';
import avatarDefaultMale0 from '#/images/Avatars/avatarDefaultMale0.png';
import avatarDefaultMale20 from '#/images/Avatars/avatarDefaultMale20.png';
import avatarDefaultMale40 from '#/images/Avatars/avatarDefaultMale40.png';
import avatarDefaultMale60 from '#/images/Avatars/avatarDefaultMale60.png';
import avatarDefaultMale80 from '#/images/Avatars/avatarDefaultMale80.png';
import avatarFemale1 from '#/images/Avatars/avatarFemale1.png';
import avatarFemale2 from '#/images/Avatars/avatarFemale2.png';
import avatarFemale3 from '#/images/Avatars/avatarFemale3.png';
import avatarFemale4 from '#/images/Avatars/avatarFemale4.png';
import avatarFemale5 from '#/images/Avatars/avatarFemale5.png';
import avatarFemale6 from '#/images/Avatars/avatarFemale6.png';
import avatarFemale7 from '#/images/Avatars/avatarFemale7.png';
import avatarFemale8 from '#/images/Avatars/avatarFemale8.png';
import avatarFemale9 from '#/images/Avatars/avatarFemale9.png';
import avatarFemale10 from '#/images/Avatars/avatarFemale10.png';
import avatarFemale11 from '#/images/Avatars/avatarFemale11.png';
import avatarFemale12 from '#/images/Avatars/avatarFemale12.png';
import avatarFemale13 from '#/images/Avatars/avatarFemale13.png';
import avatarFemale14 from '#/images/Avatars/avatarFemale14.png';
import avatarFemale15 from '#/images/Avatars/avatarFemale15.png';
import avatarFemale16 from '#/images/Avatars/avatarFemale16.png';
import avatarFemale17 from '#/images/Avatars/avatarFemale17.png';
import avatarFemale18 from '#/images/Avatars/avatarFemale18.png';
import avatarFemale19 from '#/images/Avatars/avatarFemale19.png';
import avatarFemale20 from '#/images/Avatars/avatarFemale20.png';
import avatarFemale21 from '#/images/Avatars/avatarFemale21.png';
import avatarFemale22 from '#/images/Avatars/avatarFemale22.png';
import avatarFemale23 from '#/images/Avatars/avatarFemale23.png';
import avatarFemale24 from '#/images/Avatars/avatarFemale24.png';
import avatarFemale25 from '#/images/Avatars/avatarFemale25.png';
import avatarFemale26 from '#/images/Avatars/avatarFemale26.png';
import avatarFemale27 from '#/images/Avatars/avatarFemale27.png';
import avatarFemale28 from '#/images/Avatars/avatarFemale28.png';
import avatarFemale29 from '#/images/Avatars/avatarFemale29.png';
import avatarFemale30 from '#/images/Avatars/avatarFemale30.png';
import avatarFemale31 from '#/images/Avatars/avatarFemale31.png';
import avatarFemale32 from '#/images/Avatars/avatarFemale32.png';
import avatarFemale33 from '#/images/Avatars/avatarFemale33.png';
import avatarFemale34 from '#/images/Avatars/avatarFemale34.png';
import avatarFemale35 from '#/images/Avatars/avatarFemale35.png';
import avatarFemale36 from '#/images/Avatars/avatarFemale36.png';
import avatarFemale37 from '#/images/Avatars/avatarFemale37.png';
import avatarFemale38 from '#/images/Avatars/avatarFemale38.png';
import avatarFemale39 from '#/images/Avatars/avatarFemale39.png';
import avatarFemale40 from '#/images/Avatars/avatarFemale40.png';
import avatarFemale41 from '#/images/Avatars/avatarFemale41.png';
import avatarFemale42 from '#/images/Avatars/avatarFemale42.png';
import avatarFemale43 from '#/images/Avatars/avatarFemale43.png';
import avatarFemale44 from '#/images/Avatars/avatarFemale44.png';
import avatarFemale45 from '#/images/Avatars/avatarFemale45.png';
import avatarFemale46 from '#/images/Avatars/avatarFemale46.png';
import avatarFemale47 from '#/images/Avatars/avatarFemale47.png';
import avatarFemale48 from '#/images/Avatars/avatarFemale48.png';
import avatarFemale49 from '#/images/Avatars/avatarFemale49.png';
import avatarFemale50 from '#/images/Avatars/avatarFemale50.png';
import avatarMale1 from '#/images/Avatars/avatarMale1.png';
import avatarMale2 from '#/images/Avatars/avatarMale2.png';
import avatarMale3 from '#/images/Avatars/avatarMale3.png';
import avatarMale4 from '#/images/Avatars/avatarMale4.png';
import avatarMale5 from '#/images/Avatars/avatarMale5.png';
import avatarMale6 from '#/images/Avatars/avatarMale6.png';
import avatarMale7 from '#/images/Avatars/avatarMale7.png';
import avatarMale8 from '#/images/Avatars/avatarMale8.png';
import avatarMale9 from '#/images/Avatars/avatarMale9.png';
import avatarMale10 from '#/images/Avatars/avatarMale10.png';
import avatarMale11 from '#/images/Avatars/avatarMale11.png';
import avatarMale12 from '#/images/Avatars/avatarMale12.png';
import avatarMale13 from '#/images/Avatars/avatarMale13.png';
import avatarMale14 from '#/images/Avatars/avatarMale14.png';
import avatarMale15 from '#/images/Avatars/avatarMale15.png';
import avatarMale16 from '#/images/Avatars/avatarMale16.png';
import avatarMale17 from '#/images/Avatars/avatarMale17.png';
import avatarMale18 from '#/images/Avatars/avatarMale18.png';
import avatarMale19 from '#/images/Avatars/avatarMale19.png';
import avatarMale20 from '#/images/Avatars/avatarMale20.png';
import avatarMale21 from '#/images/Avatars/avatarMale21.png';
import avatarMale22 from '#/images/Avatars/avatarMale22.png';
import avatarMale23 from '#/images/Avatars/avatarMale23.png';
import avatarMale24 from '#/images/Avatars/avatarMale24.png';
import avatarMale25 from '#/images/Avatars/avatarMale25.png';
import avatarMale26 from '#/images/Avatars/avatarMale26.png';
import avatarMale27 from '#/images/Avatars/avatarMale27.png';
import avatarMale28 from '#/images/Avatars/avatarMale28.png';
import avatarMale29 from '#/images/Avatars/avatarMale29.png';
import avatarMale30 from '#/images/Avatars/avatarMale30.png';
import avatarMale31 from '#/images/Avatars/avatarMale31.png';
import avatarMale32 from '#/images/Avatars/avatarMale32.png';
import avatarMale33 from '#/images/Avatars/avatarMale33.png';
import avatarMale34 from '#/images/Avatars/avatarMale34.png';
import avatarMale35 from '#/images/Avatars/avatarMale35.png';
import avatarMale36 from '#/images/Avatars/avatarMale36.png';
import avatarMale37 from '#/images/Avatars/avatarMale37.png';
import avatarMale38 from '#/images/Avatars/avatarMale38.png';
import avatarMale39 from '#/images/Avatars/avatarMale39.png';
import avatarMale40 from '#/images/Avatars/avatarMale40.png';
import avatarMale41 from '#/images/Avatars/avatarMale41.png';
import avatarMale42 from '#/images/Avatars/avatarMale42.png';
import avatarMale43 from '#/images/Avatars/avatarMale43.png';
import avatarMale44 from '#/images/Avatars/avatarMale44.png';
import avatarMale45 from '#/images/Avatars/avatarMale45.png';
import avatarMale46 from '#/images/Avatars/avatarMale46.png';
import avatarMale47 from '#/images/Avatars/avatarMale47.png';
import avatarMale48 from '#/images/Avatars/avatarMale48.png';
import avatarMale49 from '#/images/Avatars/avatarMale49.png';
import avatarMale50 from '#/images/Avatars/avatarMale50.png';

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
