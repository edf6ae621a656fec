import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'เรือข้ามฟาก 41: ข้ามแม่น้ำครั้งสุดท้าย',
  'projects.banner.2': 'โคมดวงที่เก้า: วาดด้วยมือ',
  'projects.banner.3': 'เพิ่งมาใหม่? อ่านคู่มือก่อน',

  'projects.type.film': 'หนัง',
  'projects.type.animated-film': 'หนังแอนิเมชัน',
  'projects.type.documentary': 'สารคดี',
  'projects.type.album': 'อัลบั้ม',
  'projects.role.studio': 'สตูดิโอ',
  'projects.role.director': 'ผู้กำกับ',
  'projects.role.band': 'วงดนตรี',
  'projects.role.producer': 'โปรดิวเซอร์',
  'projects.role.composer': 'ดนตรี',
  'projects.role.lead': 'นักแสดงนำ',
  'projects.link.site': 'เว็บไซต์',

  'projects.link.cinemas-soon': 'เข้าโรง: ยังไม่กำหนด',

  'projects.ferry.name': 'เรือข้ามฟาก 41',
  'projects.ferry.description-1': 'สี่สิบปีที่ตือพาคนสองหมู่บ้านข้ามแม่น้ำ อีกหนึ่งสัปดาห์สะพานจะเปิด และทุกคนอยากข้ามเป็นครั้งสุดท้าย',
  'projects.ferry.description-2':
    'ถ่ายทำบนเรือข้ามฟากที่ยังวิ่งอยู่จริงในปากแม่น้ำโขง กับคนที่อาศัยอยู่ที่นั่น ถ่ายทำเสร็จแล้ว: เงินจาก NFT ที่ผู้สร้างขายเองจะใช้เป็นค่าเสียง ดนตรี และการเข้าโรงหนัง',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about': 'เพื่อนสี่คนจากเกิ่นเทอที่ทำหนังสั้นเรื่องแม่น้ำมาสิบเอ็ดปี นี่คือหนังยาวเรื่องแรกของพวกเขา',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about': 'เขียนบทและกำกับ โตมาในเรือนแพ และยังนอนไม่หลับถ้าไม่ได้ยินเสียงเครื่องยนต์',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'อัดเสียงเชือก ระฆัง และฝน แล้วทำให้เป็นดนตรี',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'เป็นคนเรือข้ามฟากมา 31 ปี และเป็นนักแสดง 40 วัน',

  'projects.lantern.name': 'โคมดวงที่เก้า',
  'projects.lantern.description-1': 'ทุกฤดูใบไม้ร่วงเมืองเก่าน้ำท่วม และทุกฤดูใบไม้ร่วงอันซ่อมโคมของเมือง ปีนี้มีโคมดวงหนึ่งตอบเธอ',
  'projects.lantern.description-2': 'เก้าสิบนาที วาดด้วยมือบนกระดาษ เสร็จแล้วยี่สิบนาที NFT จ่ายสำหรับอีกเจ็ดสิบนาทีที่เหลือ',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about': 'สิบเอ็ดคนในห้องใต้หลังคาที่ฮอยอัน วาด ตัด และลงสีทุกอย่างเอง',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'วาดให้สตูดิโออื่นมาสิบห้าปี อันเป็นชื่อลูกสาวของเขา',

  'projects.salt.name': 'หนึ่งปีของเกลือ',
  'projects.salt.description-1': 'สามครอบครัว หนึ่งนาเกลือ สิบสองเดือน หนังว่าด้วยอากาศ ความอดทน และราคาของเกลือหนึ่งกิโล',
  'projects.salt.description-2': 'NFT ของหนังเรื่องนี้ขายหมดแล้ว เจ้าของแบ่งรายได้จากโรงหนังและโทรทัศน์ และขาย NFT ให้กันได้ที่นี่',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'ทำสารคดีที่ใช้เวลาเท่าที่ต้องใช้ เรื่องนี้ใช้เวลาสี่ปี',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': 'ถ่ายคนเดียวด้วยกล้องตัวเดียว และช่วยแบกเกลือในวันที่ไม่มีใครอยากคุย',

  'projects.radio.name': 'วิทยุสายฝน',
  'projects.radio.description-1': 'สิบสองเพลงจากฤดูฝนหนึ่งฤดู อัดบนหลังคาในเมืองเว้ ได้ยินเสียงฝนในทุกเพลง',
  'projects.radio.description-2': 'ปิดการขายแล้ว เจ้าของแบ่งรายได้ของเพลงทุกที่ที่เปิด และขาย NFT ได้ที่นี่',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'สามพี่น้องผู้หญิงกับเพื่อนบ้านที่เล่นดับเบิลเบส',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'เป็นคนเอาไมโครโฟนมา พร้อมถุงพลาสติกไว้คลุม',
};
